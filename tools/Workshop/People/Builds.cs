/*
 * Holds parts of bodies as fixed data: a number, and a picture with one character for each pixel.
 * The number is the first row and grows downwards: Tentacles, nine rows from 13, and Mist, three
 * rows from 19, both end in row 21, and negative numbers reach above the head. Blanks split a row
 * into views 16 pixels wide, the front, the side looking left and the back, so a row of three
 * views has 3 * 16 + 2 = 50 characters. Digits are shades of the first dye, d and e of the second,
 * z and y are skin, and a dot stays empty.
 */
namespace Quillmere.Workshop.People;

/// <summary>Bodies and heads that are not a villager's.</summary>
internal static class Builds
{
    /// <summary>Brow, nose, jaw and tusks, over an ordinary head.</summary>
    public static readonly Part TrollFace = new(5, """
        ...xxx....xxx... ...xxx.......... ................
        ......zZzz...... .zZz............ ................
        ...%..zZzy..%... zZzzy%.......... ................
        ..z%zzyzzyzz%y.. .yyyz%zzzzzzy... ..zzzzzzzzzzzy..
        ..zxxxxxxxxxxy.. ..xxxxxzzzzzy... ..zzzzzzzzzzyy..
        ..yzzzzzzzzzyy.. ..zzzzzzzzyy.... ..yyzzzzzzzyyy..
        ...yyyyyyyyyy... ...yyyyyyyy..... ................
        """);

    /// <summary>A jacket as wide as a door, an apron in the second dye, and knuckles at the knees.</summary>
    public static readonly Part TrollTrunk = new(9, """
        ..444444443333.. .......444433... ..444444443333..
        .44444444443333. .....444444333.. .44444444443333.
        4443444444433333 ....44445444333. 4443444444433333
        4443444444432333 ...444454443333. 4443444444432333
        4432442442432333 ..4444454433333. 4432444444432333
        zzy244444443yzzy ..44444zzzy3333. zzy244444443yzzy
        zzyeeeeeeeddyzzy ..eeeeezzzy3333. zzyeeeedeeedyzzy
        zzyeeeeeeeddyzzy ..eeeezzzzy333.. zzy3333e3332yzzy
        zZyeeeeeeeddyZzy ..eeeezZzzy333.. zzy333333322yzzy
        yy.eeeeeeedd.yy. ...eeeyyyy333... yy.333333322.yy.
        """);

    /// <summary>Mantle and spectacles, with a cap in the first dye and gold in the second.</summary>
    public static readonly Part Mantle = new(-3, """
        .......33332.... ...33332........ ....33332.......
        ......3443332... ..3443332....... ...3443332......
        ....zzeeeeddd... ..eeeedddzzz.... ...eeeedddzz....
        ..zzZZZzz11111.. .1111zzZZZzzzy.. ..zzZZZzzzzzzy..
        .zzZZZzzzzzzzzy. ...zzzZZZzzzzzy. .zzZZZzzzzzzzzy.
        .zZZzzZzzzzzzzy. ..zzzzZzzzZzzzzy .zZZzzZzzzzzzzy.
        .zzzzzzzzzzzzyy. ..zzzzzzzzzzZzzy .zzzzzzzzZzzzyy.
        .zzZzzzzzzzzzyy. ..zzzzzzzZzzzzyy .zzZzzzzzzzzzyy.
        .zzeeeezzeeeeyy. .eeeezzzzzzzzzyy .zzzzzzzzzzZzyy.
        ..exxxxeexxxxe.. exxxxeeezzzzzyy. .yzzzzZzzzzzzyy.
        ..e%@@%ee%@@%e.. e@@%%ezzzzzzyy.. ..yzzzzzzzzzyy..
        ..zeeeezzeeeey.. .eeeezzzzzyyy... ..yyzzzzzzzyyy..
        ..zzzzzwwzzzyy.. wzzzzzzzzyy..... ...yyyyyyyyyy...
        ...yzzzyyzzyy... .yyzzzzzyy...... ...yzzzzzzzyy...
        ...22%%22%%21... ..%%222221...... ...2222222221...
        ....22%22%21.... ..%2222221...... ....22222221....
        """);

    /// <summary>
    /// Seven views instead of three: two from the front, three from the side and two from behind,
    /// so a row has 7 * 16 + 6 = 118 characters. The last two are the first two with each Z turned
    /// into y, and their outlines are the same. Whoever moves an arm in one of them has to move it
    /// in its twin as well, or the shape no longer matches between front and back. The side views
    /// share their first row and differ in how the arms spread below it. It is all skin and has no
    /// digits, so neither dye changes it.
    /// </summary>
    public static readonly Part Tentacles = new(13, """
        .z..zzzzzzzy..y. z...zzzzzzzy.... ..zzzzzzzy...... ..zzzzzzzy...... ..zzzzzzzy...... .z..zzzzzzzy..y. z...zzzzzzzy....
        z..zzzzzzzzyy..y z..zzzzzzzzyy.y. ..zzzzzzzzy...y. ..zzzzzzzzy..... ..zzzzzzzzy....y z..zzzzzzzzyy..y z..zzzzzzzzyy.y.
        zzzzxzzxzzxyyyyy zzzzxzzxzzxyy..y .zzxzzxzzyyy...y .zzxzzxzzyyy..y. .zzxzzxzzyyy...y zzzzxzzxzzxyyyyy zzzzxzzxzzxyy..y
        .ZzxzzzxzzyxyyZ. .ZzxzzzxzzyxyyyZ .zzxzzxzzxyyyyyy .zzxzzxzzxyyy..y .zzxzzxzzxyyyyy. .yzxzzzxzzyxyyy. .yzxzzzxzzyxyyyy
        ...zzZxzzZxzy... ...zzZxzzZxzyZZ. zzZxzZxzzxxyZZZ. zzZxzZxzzxxyyyyy .zZxzZxzzxxyZZ.. ...zzyxzzyxzy... ...zzyxzzyxzyyy.
        ..zzZx.zzZxzzy.. ..zzZx.zzZxzzy.. zZ.zzZ.zzy.yy... zZ.zzZ.zzy.yyZZ. .zZ.zZ.zzy.yy... ..zzyx.zzyxzzy.. ..zzyx.zzyxzzy..
        z.zzZ..zZ..zZy.y ..zzZ..zZ..zZy.y zZ.zZ..zzy..yy.y z.zzZ...zy..yy.. .zZ.zZ.zy...yy.y z.zzy..zy..zyy.y ..zzy..zy..zyy.y
        zzzZ...zZ...yyyy zzzZ...zZ...yyyy z..zZ...zzy..yyy ..zZ....zzy..yyy ..z.zZ.zy....yyy zzzy...zy...yyyy zzzy...zy...yyyy
        .ZZ.....zz...ZZ. zZ....zz.....ZZ. ..zz.....ZZ..... .zz......ZZz.... .....zz.ZZ...... .yy.....zz...yy. zy....zz.....yy.
        """);

    /// <summary>A pillar box (first dye) with brass (second), a cap of skin, envelopes for wings, and a propeller.</summary>
    public static readonly Part PillarBox = new(-2, """
        ...zzZZzzzzzy... ...zzZZzzzzzy... ...zzZZzzzzzy...
        %..zzzzffzzzy..% ...fzzzzzzzzy.%% %..zzzzzzzzzy..%
        %%..eeeeeddd..%% ..wweeeeeddd.%%% %%..eeeeeddd..%%
        %%%.wwwwwwww.%%% .wwww4433332%%%3 %%%.34433332.%%%
        3%%%3443eee2%%%3 ...ee4433332%%%. 3%%%34433332%%%3
        .%%%3@4e%@%e%%%. ..e@%e433332%%%3 .%%%34433332%%%.
        .3%%344e%%%e%%3. ..e%%e433332%%3. .3%%34433332%%3.
        ..%%3443eee2%%.. ...ee4433332%%.. ..%%34433332%%..
        ....3eeeeed2.... ....ee433332.... ....34433332....
        ..dd3e@@@@d2dd.. ....@e4dd332.... ..dd34433332dd..
        ..d.3eeeeed2.d.. ....ee4dd332.... ..d.34eeee32.d..
        .%%.34433332.dd. ..ddddd33332.... .dd.34e33e32.%%.
        .%%.34e@e@32333. .333.4433332.... 333.34eeee32.%%.
        ....34e@e@32.... ....34433332.... ....34433332....
        ....34eeee32.... ....34433332.... ....34433332....
        ...wxxxxxxwww... ...wxxxxxxwww... ...wxxxxxxwww...
        .....eeeddd..... .....eeeddd..... .....eeeddd.....
        .......dd....... .......dd....... .......dd.......
        ...%%%%ee%%%%... ...%%%%ee%%%%... ...%%%%ee%%%%...
        """);

    /// <summary>A dial in a brass case, and a key in the back.</summary>
    public static readonly Part Dial = new(1, """
        .....444443..... .....444443..... .....444443.....
        ....4%%%%%%3.... ....%4455443.... ....45544433....
        ...4%%%%%%%%3... ...%%45544433... ...4554444433...
        ...4%%%%%%%%3... ...%%44444433... ...4544444433...
        ...4%%@%%@%%3... ...@%44444433... ...4444334433...
        ...4%%@%%@%%3... ...@%44444433... ...4444334433...
        ...4%%%%%%%%3... ...%%44444433... ...4444444433...
        ...4%%@@@@%%3... ...@@44444333... ...3444444333...
        ....3@%%%%@3.... ....%4443333.... ....33333333....
        .....333333..... .....333333..... .....333333.....
        ................ .............ff. ....ff....ff....
        ................ ...........eef.. ....f.feef.f....
        ................ .............ff. ....ff....ff....
        """);

    /// <summary>Ink (first dye) with an envelope for a face, sealed with the second.</summary>
    public static readonly Part Unsaid = new(-6, """
        ...2....2...2... .....2....2...2. ...2...2....2...
        ..22...22..21... ....22...22..21. ...22..22...21..
        ..232.221.221... ....232.221.221. ...232.221.221..
        ..2332221221.... ...22332221221.. ...23322212211..
        ..233222222211.. ..223322222211.. ..233222222211..
        .23%%%%%%%%%%11. .%%%%%22222211.. .23322222222111.
        .23%@%%%%%%@%11. .%%%@%222222111. .23222222222111.
        233%%@@%%@@%%111 .%@@%%222222111. 2332222%%%221111
        232%%@%%%%@%%111 .%%@%%233222111. 2322222%%%221111
        232%%1%dd%1%%111 dd%1%%233221111. 2322222222221111
        232%%%%dc%%%%111 dc%%%%232221111. 2322222222211111
        2322222222221111 ..222223221111.. 2322222222211111
        2232222222212111 ..222232221111.. 2222222222211111
        .233222222221111 ..332222211111.. .22222222221111.
        .12333322222111. ..33322211111... .12222222211111.
        ..111113332111.. ...111111111.... ..122222221111..
        ...1221111111... ....12221111.... ...1222221111...
        ...1233133111... ....13313311.... ...1233133111...
        ....12211111.... ....12221111.... ....12211111....
        ....13313311.... ....12331311.... ....13313311....
        ....12211111.... ....12221111.... ....12211111....
        ...1222111111... ...1222111111... ...1222111111...
        ..122221111111.. ..122221111111.. ..122221111111..
        .12222211111111. .12222211111111. .12222211111111.
        1222221111111111 1222221111111111 1222221111111111
        .11111111111111. .11111111111111. .11111111111111.
        """);

    /// <summary>Instead of legs.</summary>
    public static readonly Part Mist = new(19, """
        ....45545443.... ....45545443.... ....45545443....
        .....54.454..... ......554.5444.. .....54.454.....
        ......4..4...... ........44..4... ......4..4......
        """);

    /// <summary>
    /// Two strips at the edges and nothing between them, in columns 2 and 13 of 0 to 15, so both
    /// lie equally far from the middle. From the side there is only one, in columns 8 and 9, and
    /// its last row narrows to a single pixel. The rows are 4 to 6, but the first is empty in the
    /// back view, so from behind the strips begin in row 5. The empty row has to stay, or the back
    /// view would move up against the others. In front the left strip goes from shade 5 to 4 in its
    /// last row, while the right one stays at 4.
    /// </summary>
    public static readonly Part Temples = new(4, """
        ..5..........4.. ........54...... ................
        ..5..........4.. ........54...... ..5..........4..
        ..4..........4.. ........4....... ..4..........4..
        """);

    /// <summary>
    /// Two pads in rows 5 to 7, each two pixels wide, in columns 1 and 2 and in columns 13 and 14;
    /// no band joins them. Front and back are the same drawing, so a change to one belongs in the
    /// other. From the side there is a single pad, three pixels wide, in columns 8 to 10. The
    /// shades fall to the right and downwards: the left pad goes from 43 to 32, the right one from
    /// 32 to 22. In front, Temples uses columns 2 and 13 in rows 5 and 6 too, so the two parts
    /// overlap there when both are worn.
    /// </summary>
    public static readonly Part Earmuffs = new(5, """
        .43..........32. ........433..... .43..........32.
        .33..........32. ........332..... .33..........32.
        .32..........22. ........322..... .32..........22.
        """);
}
