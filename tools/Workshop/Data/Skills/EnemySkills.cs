/*
 * Turns a table of creature skills into the game's Skill records. Each row is built by one of five
 * small factories, Hit, Spell, Harm, Help and Cure, which fix the damage type and the flags so
 * that a row states only what varies. ToRecords then maps row by row, passing the name through the
 * phrasebook and splitting the Effect into a main and a per-target animation. The choice of
 * factory therefore decides whether a skill counts as a debuff, a buff or a heal, and whether it
 * can be reflected. Exceptions for a single row are made with a "with" expression inside the
 * table.
 */
using static Quillmere.SkillIds;
using static Quillmere.SkillScope;
using static Quillmere.StatusEffectType;
using E = Quillmere.Effects;

namespace Quillmere.Workshop.Data;

/// <summary>
/// What the creatures can do. Power 5 is an ordinary blow, and a skill rests so many turns after its use.
/// </summary>
internal static class EnemySkills
{
    /// <summary>
    /// Mind what a lone number means: Hit, Spell and Cure take power and then rest, while Harm and
    /// Help take rest only and have power 0. So SilverSerpentBite, a Harm with 2, rests two turns,
    /// whereas EnemyPoisonDebuff, a Hit with 4 and 2, has power 4 and rests two. A Harm that needs
    /// power gets it through "with", as OstreyGhostDot does. Scopes are seen from the creature:
    /// Hit, Spell and Harm rows aim at SingleEnemy or AllEnemies, Help and Cure rows at allies or
    /// Self.
    /// </summary>
    private static readonly Row[] ALL =
    [
        // Known everywhere
        Hit(EnemyPoisonDebuff, "Nasty Nip|毒のひとかみ", SingleEnemy, 4, 2, E.Bite, Poison),
        Harm(SilverSerpentBite, "Silver Bite|銀の牙", SingleEnemy, 2, E.Bite, Poison),
        Harm(EnemyPoisonSpit, "Sour Spit|すっぱいつば", SingleEnemy, 1, E.Spit, Poison),
        Harm(EnemyPiercingGaze, "Rude Stare|無遠慮な目", AllEnemies, 3, E.Staring, Weaken),
        Help(EnemyAllyAttackUp, "Egg On|けしかける", SingleAlly, 4, E.Strengthened, AttackUp),
        Help(EnemyAoeAllyAttackUp, "Pep Talk|朝礼", AllAllies, 5, E.Strengthened, AttackUp),
        Hit(EnemyVampireBite, "Thirsty Bite|渇いたひとかみ", SingleEnemy, 6, 2, E.VampireBite),
        Hit(EnemySlash, "Slash|切りつけ", SingleEnemy, 8, 2, E.Claws),
        Spell(EnemyShadowStrike, "Shadow Strike|影討ち", SingleEnemy, 8, 3, E.Shadow),
        Spell(EnemyLightning, "Spark|火花", SingleEnemy, 8, 2, E.Lightning),
        Spell(EnemyFire, "Singe|こがし", SingleEnemy, 8, 2, E.Fire),
        Spell(EnemyIce, "Nip of Frost|霜のひとかみ", SingleEnemy, 8, 2, E.Ice),
        Spell(EnemyAoeFire, "Stove Left On|消し忘れ", AllEnemies, 5, 3, E.Fire),
        Spell(EnemyAoeIce, "Open Window|開いた窓", AllEnemies, 5, 3, E.Ice),
        Spell(EnemyAoeEarth, "Stamping|じだんだ", AllEnemies, 5, 3, E.Rocks),

        // Arger's clerks
        Help(ArgerMark, "Final Notice|最終通知", SingleAlly, 3, E.ChalkMark),
        Spell(ArgerLightning, "Late Fee|延滞料", SingleEnemy, 8, 2, E.Lightning),
        Spell(ArgerFire, "Burnt Receipt|焼けた領収書", SingleEnemy, 8, 2, E.Fire),
        Help(ArgerSacrifice, "Foreclosure|差し押さえ", AllAllies, 5, E.Drain),

        // The curtain thieves of the water caves
        Help(WaterCaveGangEmpower, "Big Plans|大きな計画", AllAllies, 3, E.Strengthened),
        Cure(WaterCaveGangHeal, "Forty Winks|ひと眠り", SingleAlly, 8, 3, E.Mended),
        Hit(WaterCaveGangWideSlash, "Clothes Line|物干し綱", AllEnemies, 4, 3, E.Sweep),
        Hit(WaterCaveGangBreakKnee, "Curtain Rod|カーテンレール", SingleEnemy, 5, 3, E.Bash),
        Hit(WaterCaveGangPummel, "Pillow Fight|枕投げ", SingleEnemy, 11, 4, E.Pillow),
        Hit(WaterCaveGangPowerShot, "Brass Ring|真ちゅうの輪", SingleEnemy, 8, 2, E.Stab),
        Spell(WaterCavesLizardSplash, "Belly Flop|腹打ち", AllEnemies, 4, 3, E.Torrent),
        Hit(WaterCavesSpiderPounce, "Pounce|とびかかり", SingleEnemy, 8, 2, E.Claws),
        Help(WaterCavesSpiderBuff, "Rub Its Legs|足をこする", Self, 4, E.Strengthened, AttackUp),

        // The bailiff's men
        Hit(CastleArdelSkewer, "To the Point|急所をひと突き", SingleEnemy, 8, 2, E.Stab),
        Hit(CastleArdelWideSlash, "Queue, Please|並んでください", AllEnemies, 4, 3, E.Sweep),

        // Kobolds and sleepwalkers under the quarry
        Hit(DeepKoboldBleed, "Pickaxe|つるはし", SingleEnemy, 5, 2, E.Stab),
        Hit(DeepKoboldMaim, "Shin Kick|すねげり", SingleEnemy, 5, 3, E.Bash),
        Cure(DeepKoboldHeal, "Tuck In|ふとんをかける", SingleAlly, 10, 3, E.Mended),
        Hit(DeepKoboldSweep, "Spring Cleaning|大そうじ", AllEnemies, 4, 3, E.Tremor),
        Spell(DeepMutantDrain, "Steal the Blanket|毛布を取る", SingleEnemy, 6, 2, E.Drain),
        Spell(DeepMutantAoeDrain, "Steal All Blankets|毛布を全部取る", AllEnemies, 4, 4, E.Drain),

        // Dian's Gully
        Spell(DiansGullyHawkIce, "High Altitude|高い空の風", SingleEnemy, 8, 2, E.Ice),
        Help(DiansGullyCubRoar, "Muuum!|ママーッ！", Self, 99, E.Wail.Then(E.Strengthened)),
        Harm(DiansGullyBearRoar, "Not Before Tea|お茶の前だぞ", AllEnemies, 4, E.Wail, Weaken),
        Hit(DiansGullyCubSlash, "Small Paw|小さな前足", SingleEnemy, 6, 2, E.Claws),
        Hit(DiansGullyBearSlash, "Large Paw|大きな前足", SingleEnemy, 10, 2, E.Claws),
        Harm(DiansGullyPhantomHaunt, "Cold Spot|ひやりとする所", AllEnemies, 3, E.Haunting, DefenseDown),
        Harm(DiansGullyPhantomDot, "Draughty Wail|すきま風の声", SingleEnemy, 3, E.SoulDrain) with { Power = 4 },

        // Norwick
        Harm(NiroSkunkSpray, "Best Perfume|とっておきの香水", AllEnemies, 3, E.Spray.Then(E.Coughing)),
        Help(NiroSkunkDefenseUp, "Bristle|毛を逆立てる", Self, 3, E.Stirring.Then(E.Shielded)),
        Harm(NiroPlantPoisonSpray, "Pollen Cloud|花粉の雲", AllEnemies, 3, E.Spray),

        // Ostrey
        Harm(OstreyGhostHaunt, "Footsteps|足音", AllEnemies, 3, E.Haunting, DefenseDown),
        Harm(OstreyGhostDot, "Cold Hand|冷たい手", SingleEnemy, 2, E.SoulDrain) with { Power = 5 },

        // Umbrath
        Hit(UmbrathRollAttack, "Downhill|下り坂", SingleEnemy, 8, 3, E.Bash),
        Hit(UmbrathAcidSpit, "Spit Take|ふきだす", SingleEnemy, 5, 3, E.Spit, Marked),
        Harm(UmbrathBirdCry, "Sad Story|悲しい話", AllEnemies, 3, E.Wail, Weaken),
        Hit(UmbrathGoatStampede, "Mountain Traffic|山の渋滞", AllEnemies, 5, 3, E.Tremor),

        // The Holy Land
        Help(HolyLandSunSpiteAoeCleanse, "Sun Lounger|日光浴", AllAllies, 3, E.Stirring.Then(E.Cleansed)),
        Help(HolyLandSunSpriteTankBusterChannel, "Warm Up|温まる", Self, 5, E.ChargeUp),
        Hit(HolyLandSunSpriteTankBuster, "Sunburn|日焼け", SingleEnemy, 17, 0, E.Beam),
        Spell(HolyLandWaterSpriteAoe, "Wave Machine|波のプール", AllEnemies, 5, 3, E.Torrent),
        Harm(HolyLandEarthSpriteAoeDodgeDown, "Hot Sand|熱い砂", AllEnemies, 3, E.Tremor.Then(E.Bogged), DodgeDown),
        Harm(HolyLandEarthSpriteAoeSlow, "Mud Bath|どろ風呂", AllEnemies, 3, E.Tremor.Then(E.Bogged), Slow),
        Help(HolyLandEarthSpriteDefenseBuff, "Clay Mask|どろパック", SingleAlly, 3, E.Shielded, Strengthen),
        Cure(HolyLandSpiritSacrifice, "After You|お先にどうぞ", AllAllies, 0, 0, E.Mended),
        Harm(HolyLandSpiritCurse, "So Very Tired|もうくたくた", AllEnemies, 0, E.Doom) with { Waits = 1 },

        // The Cave of Life
        Harm(LifeCaveFireSpriteAoeFireDot, "Hot Drips|熱いしずく", AllEnemies, 3, E.HotDrips),
        Spell(LifeCaveFlameLizardFireAoe, "Flaming Sneeze|炎のくしゃみ", AllEnemies, 5, 3, E.Fire),
        Help(LifeCaveGoblinAoeBuff, "Double Shift|二交代", AllAllies, 5, E.Strengthened, AttackUp),
        Hit(LifeCaveGoblinSkewer, "Seal Stamp|押印", SingleEnemy, 8, 2, E.Stamped),
        Hit(LifeCaveGoblinCleave, "Letter Opener|大ペーパーナイフ", AllEnemies, 5, 3, E.Sweep),
        Help(LifeCaveFireSpriteEnfire, "Candle Light|ろうそくの火", SingleAlly, 2, E.Strengthened, AttackUp),

        // The North Starway
        Hit(NorthStarwayRedBearPound, "Bad Morning|寝起きの一発", SingleEnemy, 9, 2, E.Bash),
        Cure(NorthStarwayGreenBearAoeHeal, "Honey Tea|はちみつ茶", AllAllies, 10, 3, E.Stirring.Then(E.Mended)),
        Help(NorthStarwayGreenBearSuperHealChannel, "Simmer|とろ火", Self, 6, E.ChargeUp),
        Cure(NorthStarwayGreenBearSuperHeal, "Whole Pot of Honey|はちみつ一つぼ", AllAllies, 10, 0, E.Mended),
        Spell(NorthStarwayLightGreenBearAoe, "Pale Growl|青白いうなり", AllEnemies, 5, 3, E.Wail.Then(E.Scorched)),
        Harm(NorthStarwayMultiBearAoeDot, "Itchy Fur|かゆい毛", AllEnemies, 3, E.Spray.Then(E.Coughing)),
        Help(NorthStarwayCrystalCrabDefenseUp, "Polish|つや出し", Self, 3, E.Shielded),
        Spell(NorthStarwayCrystalCrabAoe, "Glitter|きらきら", AllEnemies, 5, 3, E.Dazzle),

        // Velharth
        Harm(VelharthBansheeAoeDot, "Reading Aloud|音読", AllEnemies, 3, E.Wail) with { Power = 4 },
        Spell(VelharthBansheeShadowStrike, "Quiet, Please|お静かに", SingleEnemy, 9, 2, E.Shadow),
        Spell(VelharthBansheeLifeDrain, "Overdue|返却期限切れ", SingleEnemy, 7, 3, E.Drain),
        Hit(VelharthAlligatorDevour, "Bookworm|本の虫", SingleEnemy, 10, 3, E.Bite),
        Harm(VelharthAlligatorWail, "Crocodile Tears|そら涙", AllEnemies, 3, E.Wail, Weaken),
        Hit(VelharthWarthogAoe, "Shredder|裁断機", AllEnemies, 5, 3, E.Rush.Then(E.Trampled)),
        Spell(VelharthHorrorShadowBlazeAoe, "Blot|しみ", AllEnemies, 5, 3, E.Blaze),
        Spell(VelharthHorrorDetonate, "Last Word|最後のひと言", AllEnemies, 11, 4, E.Blaze) with { Waits = 2 },
    ];

    /// <summary>
    /// A row before translation: Name still holds both languages with a bar between them. The flags
    /// and Waits stay out of the constructor and default to false and 0, so a factory sets only the
    /// one it stands for. Because it is a record, "with" can copy a finished row and change just
    /// Power or Waits. Where Leaves is None and Power is 0, as for ArgerMark, the row itself
    /// doesn't tell what the skill does.
    /// </summary>
    private sealed record Row(SkillIds Id, string Name, SkillScope Scope, int Power, int Rest, Effect Effect, DamageType Type, StatusEffectType Leaves)
    {
        /// <summary>
        /// Becomes IsPrimarilyDebuff. Leaving a status isn't enough to set it: EnemyPoisonDebuff
        /// leaves Poison but is a Hit, so its flag stays false.
        /// </summary>
        public bool Harms { get; init; }

        /// <summary>
        /// Becomes IsBuff and rules out reflection. It holds even when no status is named, as for
        /// the "Warm Up" channel.
        /// </summary>
        public bool Helps { get; init; }

        /// <summary>
        /// Becomes IsHeal and rules out reflection; Power then goes out as the potency of a heal.
        /// HolyLandSpiritSacrifice keeps the flag although its power is 0.
        /// </summary>
        public bool Heals { get; init; }

        /// <summary>So many rounds before its first use: nobody is to be undone before having acted.</summary>
        public int Waits { get; init; }
    }

    /// <summary>
    /// Lazy: records are built while the result is enumerated, and built anew, names included, if
    /// it is enumerated again. Creatures have no upgrades, so the upgrade scope repeats the scope.
    /// An effect that isn't wide leaves the main animation at 0: Claws gives main 0 and per target
    /// 120 at frame 3. Wail followed by Strengthened gives main 611 at frame 5, then 112 at frame
    /// 12 on each target. Unlike the heroes' skills, physical blows can be reflected too, since
    /// only Help and Cure rows are excluded.
    /// </summary>
    public static IEnumerable<Skill> ToRecords(Phrasebook book) => ALL.Select(row => new Skill
    {
        Id = row.Id,
        Name = book.Text(row.Name),
        Class = CharacterBaseClass.Enemy,
        Scope = row.Scope,
        UpgradeSkillScope = row.Scope,
        Potency = row.Power,
        Cooldown = row.Rest,
        InitialCooldown = row.Waits,
        DamageType = row.Type,
        PrimaryStatusEffect = row.Leaves,
        IsPrimarilyDebuff = row.Harms,
        IsBuff = row.Helps,
        IsHeal = row.Heals,
        MainAnimationId = row.Effect.Main.Id,
        MainAnimationPayloadFrame = row.Effect.Main.Lands,
        PerTargetAnimationId = row.Effect.PerTarget.Id,
        PerTargetAnimationPayloadFrame = row.Effect.PerTarget.Lands,
        CanBeReflected = !row.Helps && !row.Heals,
    });

    /// <summary>
    /// A physical blow. It sets no flag even when it leaves a status, so UmbrathAcidSpit marks its
    /// target and still counts as an attack.
    /// </summary>
    private static Row Hit(SkillIds id, string name, SkillScope scope, int power, int rest, Effect effect, StatusEffectType leaves = StatusEffectType.None) =>
        new(id, name, scope, power, rest, effect, DamageType.Physical, leaves);

    /// <summary>
    /// Like Hit but magic, and with no way to name a status; a spell that should leave one needs a
    /// new parameter here or a "with" on its row.
    /// </summary>
    private static Row Spell(SkillIds id, string name, SkillScope scope, int power, int rest, Effect effect) =>
        new(id, name, scope, power, rest, effect, DamageType.Magic, StatusEffectType.None);

    /// <summary>
    /// Power is fixed at 0, so the effect lies in the status or in the skill's id.
    /// VelharthBansheeAoeDot shows how to add power afterwards: "with" sets it to 4 and keeps Harms
    /// true.
    /// </summary>
    private static Row Harm(SkillIds id, string name, SkillScope scope, int rest, Effect effect, StatusEffectType leaves = StatusEffectType.None) =>
        new(id, name, scope, 0, rest, effect, DamageType.Magic, leaves) { Harms = true };

    /// <summary>
    /// Also power 0. The Magic type is only there because a Row needs one, and it doesn't make the
    /// skill reflectable, as Helps excludes that.
    /// </summary>
    private static Row Help(SkillIds id, string name, SkillScope scope, int rest, Effect effect, StatusEffectType leaves = StatusEffectType.None) =>
        new(id, name, scope, 0, rest, effect, DamageType.Magic, leaves) { Helps = true };

    /// <summary>
    /// Power comes before rest here, as in Hit: DeepKoboldHeal with 10 and 3 heals at potency 10
    /// and rests three turns. No status can be given.
    /// </summary>
    private static Row Cure(SkillIds id, string name, SkillScope scope, int power, int rest, Effect effect) =>
        new(id, name, scope, power, rest, effect, DamageType.Magic, StatusEffectType.None) { Heals = true };
}
