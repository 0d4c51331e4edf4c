/*
 * Pins down how Json writes records and reads them back. Some tests compare the exact text, others
 * send a record through Json.Copy and look at what arrives. The rest feed Json.Read with gaps,
 * unknown names, impossible numbers and damaged text, to separate what is quietly replaced by a
 * default from what must throw.
 */
using System.Globalization;
using System.Numerics;
using Quillmere.Engine;

namespace Quillmere.Tests;

public sealed class JsonTests
{
    [Fact]
    public void Fields_are_written_in_their_order_and_a_base_records_first()
    {
        // BuybackId is set here and absent from the text below, so it must not be written. MapId
        // is set before Items and still comes after it, as the base record's fields go first.
        var stock = new CachedVendorInventory
        {
            Id = 3,
            Name = "Ostrey's \"best\" + Söhne",
            PriceMultiplier = 1.1,
            MapId = 7,
            Items = [new() { ItemId = 5, Quantity = 2, BuybackId = Guid.NewGuid() }],
        };

        // The expected text is broken for reading only; ReplaceLineEndings joins it to one line.
        // Fields left at false or 0 are written too, and ö and + stay unescaped.
        Assert.Equal(
            """
            {"Id":3,"Name":"Ostrey's \"best\" + Söhne","PriceMultiplier":1.1,"OfferShopping":false,"OfferSkillReset":false,
            "OfferInn":false,"Items":[{"ItemId":5,"Quantity":2,"UnlimitedQuantity":false}],"MapId":7,"EventId":0}
            """.ReplaceLineEndings(""),
            Json.Write(stock));
    }

    [Fact]
    public void Values_survive_the_way_through_a_file_in_every_culture()
    {
        var culture = CultureInfo.CurrentCulture;
        // German writes a decimal comma, which would spoil the JSON if numbers followed the
        // current culture.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        try
        {
            // 0.1 and a third have no exact binary form, so the comparison below notices if too
            // few digits are written.
            var picture = new PictureSaveData { Position = new Vector2(0.1f, -1 / 3f), Color = new Color(1.5f, 0, 0.25f, 0.7f) };
            var modifier = new StatModifier { IconRect = new Rect(20, 80, 20, 20), ActualPowerMultiplier = 0.95f };
            var route = new MoveRoute { MoveCommands = [new() { MoveRouteCommand = MoveRouteCommand.Jump, Parameters = "\t日本" }] };

            var sameModifier = Json.Copy(modifier);
            var sameRoute = Json.Copy(route);
            var samePicture = Json.Copy(picture);

            Assert.Equal((picture.Position, picture.Color), (samePicture.Position, samePicture.Color));
            Assert.Equal((modifier.IconRect, 0.95f), (sameModifier.IconRect, sameModifier.ActualPowerMultiplier));
            Assert.Equal((MoveRouteCommand.Jump, "\t日本"), (sameRoute.MoveCommands[0].MoveRouteCommand, sameRoute.MoveCommands[0].Parameters));
            Assert.Contains("\"IconRect\":{\"x\":20,\"y\":80,\"width\":20,\"height\":20}", Json.Write(modifier));
        }
        finally
        {
            // Put back even after a failed assertion, so that no later code runs with German
            // numbers.
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Fact]
    public void A_number_that_means_nothing_does_not_come_to_mean_the_first_thing()
    {
        // Neither 9 nor 99 is defined in its enum. The comparison then holds for 1 and 2, and the
        // move command keeps its 99 instead of turning into the command numbered 0.
        var page = Json.Read<EventPage>("""{"PageConditions":{"ComparisonOperator":9},"MoveRoute":{"MoveCommands":[{"MoveRouteCommand":99}]}}""", "page");

        Assert.True(page.PageConditions.ComparisonOperator.Holds(1, 2));
        Assert.Equal(99, (int)page.MoveRoute.MoveCommands[0].MoveRouteCommand);
    }

    [Fact]
    public void What_a_text_leaves_out_keeps_the_records_default()
    {
        // Names must match in case, so "spritename" doesn't set SpriteName. An unknown field is
        // skipped along with the list inside it.
        var page = Json.Read<EventPage>("""{"spritename":"wrong case","Unknown":[{"a":1}]}""", "page");
        var enemy = Json.Read<EnemyInfo>("{}", "enemy");
        var skill = Json.Read<Skill>("{}", "skill");

        // Most of these defaults aren't zero, so a reader that cleared absent fields would be
        // caught.
        Assert.Equal(("", MoveType.Random, 3, 3, 2, 1),
            (page.SpriteName, page.MoveType, page.MoveSpeed, page.MoveFrequency, page.SpriteDirection, page.SpritePattern));
        Assert.Equal(("MonsterSheetA", 30, 30, 4, 200),
            (enemy.AnimationTextureName, enemy.AnimationCellWidth, enemy.AnimationCellHeight,
                enemy.AnimationNumberOfCells, enemy.AnimationMillisecondsBetweenCells));
        Assert.Equal((true, DamageType.Physical), (skill.CanBeReflected, skill.DamageType));
    }

    [Fact]
    public void Holes_are_filled_on_the_way_out_and_on_the_way_in()
    {
        // A null among the records becomes a new one with ActorId 0, which keeps the third at its
        // index. Lists that are null become empty.
        var player = new PlayerData { StashedEquipment = [new() { ActorId = 1 }, null!, new() { ActorId = 3 }], Items = null!, Chapter = null! };

        var stash = Json.Copy(player).StashedEquipment;
        var edited = Json.Read<PlayerData>("""{"Items":null,"Chapter":null,"Quests":[null,{"QuestId":4}],"TutorialsViewed":null}""", "save");

        Assert.Equal([1, 0, 3], stash.Select(slot => slot.ActorId));
        // The hole is filled in the copy alone; writing must not change the player's own data.
        Assert.Null(player.StashedEquipment[1]);
        Assert.Contains("\"Items\":[]", Json.Write(player));
        Assert.Equal("0", edited.Chapter);
        Assert.Equal([0, 4], edited.Quests.Select(quest => quest.QuestId));
        Assert.Empty(edited.Items);
    }

    [Fact]
    public void A_modifier_within_a_modifier_is_kept_and_the_last_one_has_none()
    {
        // The type contains itself, so here null has to stay null. If this hole were filled like
        // others, each new modifier would need yet another inside it, without end.
        var outer = new StatModifier { Name = "a", StatModifierToApplyOnHit = new() { Name = "b", StatModifierToApplyOnHit = new() { Name = "c" } } };

        var innermost = Json.Copy(outer).StatModifierToApplyOnHit!.StatModifierToApplyOnHit!;

        Assert.Equal("c", innermost.Name);
        Assert.Null(innermost.StatModifierToApplyOnHit);
    }

    [Fact]
    public void Numbers_that_a_file_cannot_hold_become_zero()
    {
        // JSON has no form for NaN or infinity.
        var screen = new ScreenSaveData { TintTimeRemaining = float.NaN, PanPosition = new Vector2(float.PositiveInfinity, 4) };

        // Just the part that can't be written is lost: X becomes 0 and Y keeps its 4.
        Assert.Equal((0, new Vector2(0, 4)), (Json.Copy(screen).TintTimeRemaining, Json.Copy(screen).PanPosition));
        // 1e99 is valid JSON but far beyond the range of a float.
        Assert.Equal(0, Json.Read<ScreenSaveData>("""{"ShakeTimeRemaining":1e99}""", "screen").ShakeTimeRemaining);
    }

    /// <summary>
    /// The cases are nothing at all, null, a list where an object belongs, a text that breaks off,
    /// an id too large for an int, and a word instead of a number. The last two must also name the
    /// place, with its index counted from 0.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("{\"Data\":[{\"Id\":1},{\"Id\":2,\"Name\":\"cut o")]
    [InlineData("{\"Data\":[{\"Id\":1},{\"Id\":99999999999}]}", "Data[1].Id")]
    [InlineData("{\"Data\":[{\"Id\":1},{\"IconSpriteRect\":{\"x\":\"wide\"}}]}", "Data[1].IconSpriteRect")]
    public void A_damaged_text_says_what_and_where(string text, string place = "")
    {
        var problem = Assert.Throws<InvalidDataException>(() => Json.Read<SkillsContainer>(text, "Data/skills"));

        Assert.StartsWith("Data/skills is ", problem.Message);
        Assert.Contains(place, problem.Message);
    }

    [Fact]
    public void The_short_form_leaves_out_what_a_new_record_has_anyway()
    {
        // Stationary is 0 and still has to be written, because a new page has Random. What counts
        // is the difference from a new record, not from zero.
        var page = new EventPage { MoveType = MoveType.Stationary, PageConditions = { SwitchOneId = 4 }, EventCommands = [new() { CommandCode = 12410 }] };

        string text = Json.WriteShort(page);

        Assert.Equal("""{"MoveType":0,"PageConditions":{"SwitchOneId":4},"EventCommands":[{"CommandCode":12410}]}""", text);
        // Reading the short form fills in the defaults again, so the full forms of both pages must
        // be equal.
        Assert.Equal(Json.Write(page), Json.Write(Json.Read<EventPage>(text, "page")));
    }
}
