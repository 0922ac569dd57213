using System.Diagnostics;
using Vantoria.Content;
using Vantoria.Content.Preview;
using Vantoria.Content.Road;
using Vantoria.Content.Skills;
using Vantoria.Content.Sound;
using Vantoria.Game.Core.Enums;

try
{
    var content = ContentBuild.FindFolder();
    var packed = Path.Combine(content, "..", "out");
    ScreenText.InEnglish = args is ["look" or "show" or "story" or "day" or "loft" or "kitchen" or "ranks" or "post" or "older" or "everything", .., "en"];
    return args switch
    {
        // Everybody on shelves, in a clip or standing about, or every clip of somebody by name, from what is packed.
        ["toys", ..] => ToyPictures.Run(packed, args.ElementAtOrDefault(1)),
        // A whole battle told in words, as in "101", perhaps with the party's level; with a time after it also so many seconds in pictures,
        // perhaps "upright"; "wave3" begins with the third wave.
        // All stages of an area, as in "1", "events", "hunts", "ships", "planets" or "all" are compared in a table, played with good aim or, with "clumsy" at the end, with bad.
        ["fight", var stage, ..] => Sparring.Run(packed, stage, args[2..]),
        // All about a companion or an enemy, as in "Juniper"; for a class of units, all whom it plays.
        ["who", .. var name] => Who.Run(packed, string.Join(' ', name)),
        // One battle with each companion or with those named, played by the machine, after the word "own" with the weapons that are made for them;
        // or one in which a person tries somebody by hand, as in "Kestrel".
        ["trial", "all", ..] => UnitTrials.Run(packed, args[2..]),
        // How much a tap and a turn of each companion, or of those named, take from a crowd, beside what Tam takes.
        ["trial", "power", ..] => SkillPower.Run(packed, args[2..]),
        // One skill over and over, as the windows that explain it show it.
        ["trial", "skill", .. var name] => TrialHall.ShowSkill(packed, string.Join(' ', name)),
        ["trial", "result"] => TrialHall.ShowResult(packed),
        ["trial", .. var name] => TrialHall.Run(packed, string.Join(' ', name)),
        // A machine plays the whole game, from the first start to the last isle, and keeps a diary; a number ends it after so many battles; "clumsy" plays badly; "hunter" only hunts, with all there is.
        ["road", ..] => Journey.Run(packed, args[1..]),
        // All companions, stages and screens by machine, or only "companions", "skills", "stages", "rich" or "poor": errors, and what the dearest frames take; "seen" draws the screens, "upright" and in English ("en") too.
        ["everything", ..] => Everything.Run(packed, args[1..]),
        // Kinds of skill elements that no packed skill has yet.
        ["elements"] => SkillCheck.ListUnused(packed),
        // Skills from their first picture to the last, a row for each pattern or only for those named, as in "Leap".
        ["skills", ..] => SkillPictures.Run(packed, args[1..]),
        // Companions out of the wardrobe as they are now, in colour and as black shapes, without packing; names pick some.
        ["cast", "clips", ..] => CastClips.Run(Path.Combine(packed, "look"), args[2..]),
        ["cast", ..] => CastPictures.Run(Path.Combine(packed, "look"), args[1..]),
        // The Hush that learned tricks, in the same way.
        ["hush", ..] => HushPictures.Run(Path.Combine(packed, "look"), args[1..]),
        // Gimmicks before they act, while they do, and after.
        ["gimmicks", ..] => GimmickPictures.Run(Path.Combine(packed, "look"), args[1..]),
        // Blows from the lightest to the heaviest, or only those named, as in "critical"; "endings" or "endings critical" compares what they leave behind.
        ["blows", ..] => BlowPictures.Run(packed, args[1..]),
        // One shot of a battle, as in "103 1 1 20": stage, wave, share of a full pull, degrees.
        ["shot", _, _, _, _, ..] => ShotPictures.Run(packed, args[1..]),
        // The entrance of a boss or of somebody who helps, as in "107 3": stage and wave.
        ["win", _] => ShotPictures.Win(packed, args[1..]),
        ["lose", _] => ShotPictures.Lose(packed, args[1..]),
        ["enter", _, _] => ShotPictures.Enter(packed, args[1..]),
        // Companions in other clothes, colours and moods.
        ["party"] => PartyPicture.Run(packed),
        // The waves of a stage, as in "1-1".
        ["place", var layout] => PlacePictures.Run(packed, layout),
        ["place", var layout, var rank] => PlacePictures.Run(packed, layout, Enum.Parse<BattleRankType>(rank, true)),
        // How well figures stand out from what is behind them, in all places or in some, as in "4-", perhaps at a rank that changes the light.
        ["contrast"] => PlaceContrast.Run(packed, null, BattleRankType.Normal),
        ["contrast", var layouts, .. var at] => PlaceContrast.Run(packed, layouts == "all" ? null : layouts, at is [var rank] ? Enum.Parse<BattleRankType>(rank, true) : BattleRankType.Normal),
        // The areas of the world map.
        ["map"] => MapPictures.Run(packed),
        ["day", ..] => DayPictures.Run(packed, args[1..]),
        // Pictures of all screens go into a folder beside the packed files, with remarks about what looks careless.
        ["look", ..] => TemplatePictures.Run(content, Path.Combine(packed, "look"), args),
        // The pages of all stories.
        ["story", ..] => StoryPictures.Run(content, Path.Combine(packed, "look")),
        // One toy, to be turned, moved and thrown; or one screen, to be tried out.
        ["show", var name] when PackedToys.Names.Contains(name) => ToyShow.Run(packed, name),
        ["show", var name, ..] => TemplatePictures.Show(content, name),
        // A pull at a bell's rope, from the stroke to the reveals, with the ids of what comes or with some of everything, as in "23 upright" or
        // "from 4 every .1"; "tap 2" opens the parcels early, "list" shows the list.
        ["draw", ..] => DrawPictures.Run(packed, args[1..]),
        // The rankings with so many players, with a picture after each step, as in "100 TapScoreRankingButton".
        ["ranks", ..] => RankingPictures.Run(packed, args[1..]),
        // The dressing loft, with a picture after each step, as in "weapon 3 upright" or "pet poor".
        ["loft", ..] => LoftPictures.Run(packed, args[1..]),
        // The kettle kitchen in the same way, as in "2 Stone upright"; or how something is cooked, by the recipe's id, as in "1010004 great".
        ["kitchen", ..] => KitchenPictures.Run(packed, args[1..]),
        // The post hatch in the same way, as in "0 Gift 3" for its friends, "letters 2" or "find poor upright".
        ["post", ..] => PostPictures.Run(packed, args[1..]),
        // A room of the older map in the same way, as in "loft TapChangeEquipButton 2 upright" or "loft poor".
        ["older", ..] => OlderPictures.Run(packed, args[1..]),
        // Things as they are revealed, by their ids, as in "980012 upright" or "25 known"; "box 2" puts the first one into a box of gold.
        ["reveal", ..] => RevealPictures.Run(packed, args[1..]),
        // All music and effects as files for any player, with pictures and remarks.
        // What players hear in a battle, as in "listen 104": how loud it is, and what comes too often.
        ["listen", var stage, ..] when int.TryParse(stage, out var id) => BattleHearing.Run(packed, id),
        ["listen", ..] => Listening.Run(Path.Combine(packed, "listen")),
        _ => Pack(args),
    };
}
catch (Exception e) when (e is InvalidDataException or KeyNotFoundException or FormatException)
{
    // A definition or the schema is wrong, and says where.
    Console.Error.WriteLine(e.Message);
    return 1;
}

// The content folder and the out folder may be given; both are found without.
static int Pack(string[] args)
{
    var watch = Stopwatch.StartNew();
    var folder = args.ElementAtOrDefault(0) ?? ContentBuild.FindFolder();
    var built = ContentBuild.Run(folder, args.ElementAtOrDefault(1) ?? Path.Combine(folder, "..", "out"));

    foreach (var problem in built.Problems)
        Console.Error.WriteLine(problem);
    if (built.Waiting.Count > 0)
        Console.WriteLine($"Not made yet, though rows name them: {string.Join(' ', built.Waiting)}");
    Console.WriteLine($"{built.Made.Count} of {built.Steps} steps in {watch.Elapsed.TotalSeconds:0.0} s; mistakes: {built.Problems.Count}.");
    return built.Problems.Count > 0 ? 1 : 0;
}
