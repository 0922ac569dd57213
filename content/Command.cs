/*
 * Finds the tool that the words on the command line ask for, and runs it. All commands stand in
 * one table, from which Run picks the first whose name equals the beginning of the words, and from
 * which ShowHelp prints its text. Before the call, Run takes a language off the end of the words,
 * checks that enough of them are left, and packs the world if nothing is packed. What the tool
 * returns goes back to the caller, as does a failed packing. The chosen language is kept in static
 * members of ScreenText and Font, so it holds for all that runs afterwards.
 */
using Vantoria.Content.Packing;
using Vantoria.Content.Preview;
using Vantoria.Content.Preview.Pictures;
using Vantoria.Content.Preview.Promises;
using Vantoria.Content.Preview.Promises.Prizes;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.Preview.Trials.Lasting;
using Vantoria.Content.Road;
using Vantoria.Content.Road.Restless;
using Vantoria.Content.Road.Returns;
using Vantoria.Content.Skills;
using Vantoria.Content.Sound;
using Vantoria.Content.World;
using Vantoria.Game.Core.Enums;

namespace Vantoria.Content;

/// <summary>A command of "content -- NAME"; the help is written from the same table.</summary>
/// <param name="Name">One word, or two for commands with several kinds.</param>
/// <param name="Words">Parameters: an example, with optional ones in brackets.</param>
/// <param name="Help">Description of the output and of further parameters.</param>
/// <param name="Do">Called with the words after the name.</param>
/// <param name="Least">With fewer words than this the help is shown.</param>
internal sealed record Command(string Name, string Words, string Help, Func<string[], int> Do, int Least = 0)
{
    /// <summary>
    /// Initializers of static fields run from top to bottom, and each of these paths is built from
    /// the one before it, so their order has to stay: content, then packed beside it as "out", then
    /// pictures in "look" within that. The ".." remains in the path, as Path.Combine only joins.
    /// The commands below read these fields when they are called and hand them on, so the tools get
    /// their folders from here.
    /// </summary>
    static readonly string content = ContentBuild.FindFolder(), packed = Path.Combine(content, "..", "out"), pictures = Path.Combine(packed, "look");

    /// <summary>
    /// The order counts twice: the help prints it, and Run takes the first match. A name of two
    /// words therefore has to stand before the single word that it begins with, as "cast clips"
    /// before "cast"; otherwise "cast" would be run with "clips" as a name. A command that reads
    /// words[0] without a check needs Least of 1 or more. Help texts with inserted lists, such as
    /// the kinds of PromiseTrial or the deeds of Evening, are put together once, when this table is
    /// made, whichever command is called.
    /// </summary>
    static readonly (string Title, Command[] Commands)[] groups =
    [
        ("Battles and skills",
        [
            new("fight", "104 [...]", """
                Plays a stage without a window and prints its course. "1", "events", "hunts", "ships", "planets" or "all" compares several in a table.
                Then, in any order: the party's level, "strong" for the best equipment, a number of seconds for a film (with "upright" on an upright device), "clumsy", "careless", "ordinary" or "good" aim,
                "hands20" for the results of the last three kinds of aim in 20 battles each, with "extra" against the extra boss, "wave3", "rank9", a companion who fights alone, with "own" with the weapon made for it, or several in place of the usual ones, an enemy that replaces all others.
                "rates7" plays seven battles with 30, 40 and 144 pictures a second and with hitches, and tells where they part from those with 60.
                """, words => Sparring.Run(packed, words[0], words[1..]), 1),
            new("courses", "FILE [104 hunts seed3]", """
                Plays some forty battles of all kinds, or those on the given stages, and keeps their course in the file. Called again in the same way, it tells
                which battles go otherwise now and where they part: for changes to the code after which all has to be as before. Pack before the first time,
                as texts and figures count, too.
                """, words => Courses.Run(packed, words[0], words[1..]), 1),
            new("who", "Juniper", """
                All about a companion or an enemy: class and line in the code, skills, weapons, texts, and the stages where they are met.
                With the name of a unit class, all companions and enemies that use it; "skills" lists what players read about the skill of each companion and tool, "skills ko" in that language alone, "things" what they read about each thing.
                """, words => Who.Run(packed, string.Join(' ', words)), 1),
            new("trial all", "[own] [names]", """
                One battle with each companion, played by the machine: errors, and expensive skills. "own" gives them the weapons made for them.
                """, words => UnitTrials.Run(packed, words)),
            new("trial power", "[own] [tools] [grown] [level1] [steps] [names]", """
                Damage of a tap and of a turn of each companion against a crowd, from both sides, and who is far from the middle of the same rarity.
                "own" compares it with the damage by the weapons made for them, "tools" by the second ones of their trades, "grown" by what a sweet makes of them; "level1" measures a party of that level.
                "steps" lists whose skill gains little by one of its five levels.
                """, words => SkillPower.Run(packed, words)),
            new("trial reach", "[stages] [own] [told] [names] [2/5]", """
                Has each companion strike a single small foe from both sides, near and from above,
                and lists where little comes of it; "told" lists all. "2/5" plays the second fifth of all.
                "stages" plays on ledges, ramps and behind crates, and lists who strikes nobody there in two turns, or ends inside of something or high up;
                "told" also who strikes nobody in one.
                """, words => ReachTrial.Run(packed, words)),
            new("trial rests", "2 [own] [grown] [names] [round2] [2/5]", """
                Plays stages, chosen as for "fight", with all companions, and lists who stands on the head of a foe, on a board above all, in the ground, in the air
                or in a friend while the player aims, and after what. "own" gives them the weapons made for them, "grown" sweets when they have landed; "round2" is another course of chance, "2/5" plays the second fifth of all.
                """, words => RestTrial.Run(packed, words), 1),
            new("trial effects", "[tools] [told] [names]", """
                What the skill of each companion does to enemies and friends at its first level, below its description.
                "tools" plays the second tools of their trades. "told" also lists who is struck, by distance and in blows of the companion: from both sides, and standing among them.
                """, words => SkillEffects.Run(packed, words)),
            new("trial foes", "[names] [rank5]", "What each act of each enemy does to a party on either side of it, near and far; \"rank5\" at that rank.",
                words => FoeActs.Run(packed, words)),
            new("trial promises", "[kind] [told] [names]", $"""
                Plays what the game says in words, and lists what does not come true; "told" also lists what does.
                It plays on all cores at once; "processes2" only on two.
                Kinds: {PromiseTrial.Kinds}. Of "prizes" a part can be played alone: {PrizeTrial.Parts}.
                """, words => PromiseTrial.Run(packed, words)),
            new("trial lasting", "[kind] [own] [level100] [seed3] [stage] [names] [1/8]", $"""
                Compares battles with themselves, and lists what changes without a reason; stages are chosen as for "fight".
                Moments after which all should be as before: {LastingTrial.Kinds}. "own" gives the companions the weapons made for them, "seed3" is
                another course of chance, "1/8" plays the first eighth, so that several can run at once.
                """, words => LastingTrial.Run(packed, words)),
            new("trial pace", "104 [204 told]", """
                What the time between letting go and the next pull consists of, as the player waits, with an ordinary hand; stages are chosen as for "fight".
                "told" lists each kick.
                """, words => KickTimes.Run(packed, words), 1),
            new("trial waits", "[own] [told] [names]", """
                For how long everybody waits for a companion after the last blow of his skill, and for whom longer than a number is read.
                "own" gives them the weapons made for them, "told" lists all.
                """, words => WaitTimes.Run(packed, words)),
            new("trial tricks", "[2]", """
                Plays stages, chosen as for "fight", and lists the enemies with those of their skills that never came.
                """, words => FoeTricksSeen.Run(packed, words is [var which, ..] ? which : "all")),
            new("trial skill", "Heather", "Repeats one skill, as the windows with its description show it, until nobody has touched it for a minute.",
                words => TrialHall.ShowSkill(packed, string.Join(' ', words)), 1),
            new("trial result", "[upright] [full]", """
                The screen after a won battle, with all kinds of drops, until nobody has touched it for a minute. "full" when nothing worn learns any more.
                """,
                words => TrialHall.ShowResult(packed, words.Contains("upright"), words.Contains("full"))),
            new("trial", "[Kestrel]", """
                The trial hall: each skill of a companion is started by a button, against any enemy, beside any gimmick and at any place.
                """, words => TrialHall.Run(packed, string.Join(' ', words))),
            new("skills", "[Leap]", "Skills from their first picture to the last, a row for each pattern, or for the named patterns and companions.",
                words => SkillPictures.Run(packed, words)),
            new("idle", "", "What is still to be made, then what is meant to be unused, each with the reason.", _ => IdleRules.List()),
            new("blows", "[critical]",
                "Blows from the lightest to the heaviest. \"endings\" compares their last pictures, by the material of the attacker.",
                words => BlowPictures.Run(packed, words)),
            new("shot", "103 1 1 20 [...]", """
                One shot of a battle: stage, wave, share of a full pull, degrees. Optional: frames until a tap and between two pictures, "letgo" to begin when the finger lets go, "upright", the names of the party, whose first guest is thrown, with "own" with the weapons made for them, "grown" by a sweet, and an enemy that replaces all others.
                """, words => ShotPictures.Run(packed, words), 4),
            new("kicks", "103 1 .35 20 [upright grown] [980012]",
                "The party before and in each pull of a wave, when all are kicked alike and nobody falls: stage, wave, share of a full pull, degrees; \"grown\" as after a paid continue; and a dress of the bell-warden.",
                words => ShotPictures.Party(packed, words), 4),
            new("cut", "all [upright]", """
                Enemies, and companions among them, that an edge of the screen cuts in two when somebody is about to be thrown, or that are not seen whole
                during the pull; stages are chosen as for "fight".
                """, words => CutFoes.Run(packed, words[0], words.Contains("upright")), 1),
            new("hidden", "406 [upright] [rank6] [seed2] [told] [seen]", """
                What is behind foes or signs of the screen as a wave begins: gimmicks, coins and things; and foes behind gimmicks. Stages are chosen as for "fight";
                "seed2" has others of those who may stand there, "told" also names what is hidden in part, and "seen" draws each wave.
                """, words => HiddenThings.Run(packed, words), 1),
            new("enter", "107 4", "The entrance of a boss or a helper: stage and wave.", words => ShotPictures.Enter(packed, words), 2),
            new("win", "107 [extra rank5 30]",
                "The party after a victory, or the offer of the extra boss; with a rank of the stage and the party's level.",
                words => ShotPictures.Win(packed, words), 1),
            new("lose", "107 [flown]", "The party after a defeat; \"flown\" when all have flown once and nobody has fallen.",
                words => ShotPictures.Lose(packed, words), 1),
        ]),
        ("The whole game, played by machine",
        [
            new("road", "[40 2 told]", """
                From the first start to the last isle on a real server, with a diary for each isle. A number ends it after so many battles, a second one is the seed;
                "told" tells each battle; "climb 205 306" goes on with the ranks of these stages; "beyond" adds a week on planets and visiting isles; "clumsy", "careless", "ordinary" or "good" is the aim; "hunter" plays the hunters' boards with the best equipment,
                "hunter 407" the ranks of a stage or an area, "halfway" with items of level 60.
                "profile grown" keeps the record, to play on by hand with "./play --profile grown".
                """, words => Journey.Run(packed, words)),
            new("ledger", "[500 1 gamblers]", """
                Plays this number of battles with all companions who find items, and compares the announced, planned, shown and booked drops. A second number is the seed.
                "gamblers": with those who draw prizes, on stages with an extra wave.
                """, words =>
                    FindLedger.Compare(packed, words is [var count, ..] ? int.Parse(count) : 500, words is [_, var seed, ..] ? int.Parse(seed) : 1,
                        words.Contains("gamblers"))),
            new("everything", "[...]", """
                All companions, stages and screens: errors, and the time and garbage of the most expensive frames. "companions", "skills", "stages", "rich" or "poor" picks some,
                "skills Tam" all his skills, "stages 106" one stage; "seen" draws the screens in place of measuring them, "seen upright" on a device held upright, "seen CASINO_SLOT" only one.
                """, words => Everything.Run(packed, words)),
            new("return", "[ring cook] [answer show]", $"""
                Something happens to a player in a room, and he comes back to it: what he finds there and was told differs from what the server has, or from
                what he would have found otherwise. Names choose what he does and what happens.
                He does: {string.Join(", ", Evening.Deeds.Select(deed => deed.Name))}.
                {string.Join('\n', Disturbance.All.Select(disturbance => $"\"{disturbance.Name}\": {disturbance.Help}."))}
                """, words => ReturnTrial.Run(packed, words)),
            new("restless", "[party seed3 minutes2]", $"""
                A restless hand touches all that can be touched in a room, quicker than any person, also while something opens and while the server fails.
                Lists what goes wrong, with the touches that led there: errors, nothing that reacts, no way back by Escape, buttons that react below a veil,
                and what the game has otherwise than the server. Each round is a new visit with the same record, and begins with the next seed.
                Some visits begin just before midnight or on another day, on some the screen takes two fingers; it also writes, and lets the program sleep for hours.
                It also plays battles, with pulls of all kinds, and is beaten in a third of them; there it lists where nothing happens any more.
                "minutes2" is the time for each place; "seed3" repeats one round, "seed3 seen" with a picture of each touch in out/look/restless;
                "told" lists all touches; "young" plays a record that has just begun.
                Places, all without any: {RestlessTrial.Places}.
                With "older" those of the older map: {RestlessTrial.OlderPlaces}.
                """, words => RestlessTrial.Run(packed, words)),
            new("day", "[TapMoveWorldButton ...]", """
                The game on a full day, from the map on, with a picture after each step: buttons by their names or by the methods that they call.
                Also "empty", "half" (things can still be improved), "lost207" (three times), "upright", "turn" (the device), "Escape", a place in the picture such as 480,90,
                a time such as 2026-12-12T18:05, and a lesson that a new player goes through, as in "Battle1_2".
                "film" keeps all pictures between two steps, and tells how much of the screen only flashes.
                """, words => DayPictures.Run(packed, words)),
        ]),
        ("Figures and places",
        [
            new("toys", "[walk]", "All figures on shelves, in a clip when it is named; with a name, as in \"Tam\", all clips of one.",
                words => ToyPictures.Run(packed, words.ElementAtOrDefault(0))),
            new("cast clips", "[names]", "Companions in the middle of their clips, straight from the code.", words => CastClips.Run(pictures, words)),
            new("cast", "[names]", "Companions out of the wardrobe, in colour and as black shapes, straight from the code.",
                words => CastPictures.Run(pictures, words)),
            new("hush", "[names]", "Enemies with tricks, or any enemies and pets that are named, in the same way.", words => HushPictures.Run(pictures, words)),
            new("gimmicks", "[names]", "Gimmicks before they act, while they do, and after, in the same way.",
                words => GimmickPictures.Run(pictures, words)),
            new("party", "", "Companions in other clothes, colours and moods; \"show Dressing\" lets you do it.", _ => PartyPicture.Run(packed)),
            new("place", "1-1 [ultimate]", "The waves of a stage, optionally at one of its higher ranks.",
                words => PlacePictures.Run(packed, words[0], Rank(words)), 1),
            new("contrast", "[4- ultimate]", """
                Contrast between figures or gimmicks and their background, the weakest first; on one isle or on "all", optionally at a rank that changes the light.
                """, words => PlaceContrast.Run(packed, words is [not "all", ..] ? words[0] : null, Rank(words))),
            new("map", "", "The areas of the world map.", _ => MapPictures.Run(packed)),
        ]),
        ("Screens (\"upright\" turns the device, \"en\", \"ko\", \"zh_cn\" or \"zh_tw\" at the end the language)",
        [
            new("look", "[names]", """
                Draws windows and parts of screens into out/look and lists mistakes of their layout; with names also others, such as RoomBunks.
                Whole screens are drawn by "everything seen".
                """,
                words => TemplatePictures.Run(content, pictures, words)),
            new("show", "Parts", "Opens one screen to be tried; with a name such as \"Tam\" a figure to be turned, moved and thrown.",
                words => PackedToys.Names.Contains(words[0]) ? ToyShow.Run(packed, words[0]) : TemplatePictures.Show(content, words[0]), 1),
            new("story", "", "The pages of all stories, held both ways.", _ => StoryPictures.Run(content, pictures)),
            new("draw", "[23 ...]", """
                A pull at a bell's rope, from the stroke to the reveals, with the given item ids or with some of each kind.
                "from 4 every .1" looks closer, "tap 2" opens the parcels early, "list" shows the list.
                """, words => DrawPictures.Run(packed, words)),
            new("reveal", "[980012 ...]", """
                The reveals of items, by their ids. "known" for companions that the player has already, "improved" for items that have reached a higher level,
                "box 2" puts the first one into a box of gold.
                """, words => RevealPictures.Run(packed, words)),
            new("loft", "[weapon 3]",
                "The dressing loft: a slot opens its list, a number takes a thing out of it, other words press buttons; \"poor\" for a player with few items, \"full\" when nothing worn learns any more.", words => LoftPictures.Run(packed, words)),
            new("kitchen", "[2 Stone]",
                "The kettle kitchen in the same way; with the id of a recipe, as in \"1010004 great\", the flight of the lid.",
                words => KitchenPictures.Run(packed, words)),
            new("post", "[0 Gift 3]", "The post hatch: a friend and an action for him; \"letters 2\" opens a letter, \"find\" looks for friends.",
                words => PostPictures.Run(packed, words)),
            new("ranks", "40 [TapScoreRankingButton]",
                "The rankings with this number of players; with \"card\" in place of the number the player's own card.",
                words => RankingPictures.Run(packed, words), 1),
            new("older", "loft [TapChangeEquipButton 2]",
                "A room of the older map: \"loft\", \"ranks\", \"shop\", \"upgrades\", \"book\" or \"bells\".",
                words => OlderPictures.Run(packed, words), 1),
        ]),
        ("Texts and packing",
        [
            new("forgetful", "[P_Help]", """
                Makes the packed world once more, or the steps whose names begin so, and lists those that don't name all that they depend on:
                they would stay as they are when that changes.
                """, ContentBuild.FindForgetful),
            new("words", "", """
                Writes Texts/ko.csv, zh_cn.csv and zh_tw.csv anew: all texts of the world, with the translations that they have. Translations that belong to no text stand at the end.
                """, _ => ContentBuild.RenewTranslations()),
        ]),
        ("Sound",
        [
            new("listen", "[104]", """
                All music and effects as .wav in out/listen, with pictures and remarks.
                With a stage, the sounds of its battle: their loudness, and those that are played too often.
                """, words => words is [var stage, ..] && int.TryParse(stage, out var id) ? BattleHearing.Run(packed, id)
                    : Listening.Run(Path.Combine(packed, "listen"))),
        ]),
    ];

    /// <summary>Runs the command, or shows the help.</summary>
    public static int Run(string[] args)
    {
        // "trial all" comes before "trial" in the table.
        var found = groups.SelectMany(group => group.Commands)
            .FirstOrDefault(command => args.Take(command.parts.Length).SequenceEqual(command.parts));
        // Nothing in the table is called "--help", "-h" or "help", so these arrive here, too,
        // beside words that are no command; ShowHelp tells them apart. It reads args[0], so Run
        // expects at least one word. Names are compared by whole words and with their case:
        // "Trial" or "tri" finds nothing, while "trial" alone doesn't match "trial all", as its
        // second word is missing, and goes on to "trial".
        if (found == null)
            return ShowHelp(args);

        // Cuts off as many words as the name has: "trial power own steps" leaves "own" and
        // "steps", while "fight 104" leaves "104". The match above has made sure that there are at
        // least that many, so the range can't go past the end; with nothing after the name the
        // array is empty, not null.
        var words = args[found.parts.Length..];
        // Only the last word can be a language, and it has to equal a code exactly. For "place 1-1
        // ko" the command gets just "1-1", and texts and script are switched to those of "ko".
        // Without words the list pattern doesn't match, and the language stays as it was; the same
        // happens when no code fits, as Array.Find then gives the default of the enum, which is
        // taken for NONE. As this applies to all commands, none of them sees a code that stands at
        // the end of its words.
        if (words is [.. var others, var last]
            && Array.Find(Rows.Words.Languages, language => Tongue.Of(language).Code == last) is not LanguageType.NONE and var spoken)
            (ScreenText.Language, Font.Script, words) = (spoken, Tongue.Of(spoken).Script, others);
        // Counted after the language has been taken off, so "place ko" has no word left and shows
        // the help instead of failing at words[0]. The full name as the filter limits the help to
        // this command: "shot 103 1" has two words of the four that it needs, and prints only what
        // belongs to "shot". Commands with Least of 0 always pass and have to cope with an empty
        // array.
        if (words.Length < found.Least)
            return ShowHelp(["--help", found.Name]);
        // Nearly all commands read the packed world. In a fresh working copy there is none.
        if (!Packer.HasPacked(packed))
        {
            // This stands after the checks of name and words, so a mistyped command gets its help
            // at once and doesn't wait for the packing. It stands before the call of the tool, as
            // most tools are given the packed folder. Only a missing world is packed here; one
            // that is already there is used as it is. If the packing fails, its result other than
            // 0 is returned and the tool isn't started.
            Console.WriteLine("Nothing is packed here yet: packing the world first.");
            if (ContentBuild.Pack() is not 0 and var failed)
                return failed;
        }
        // The number from the tool becomes the result of Run unchanged. Exceptions aren't caught
        // here, so the FormatException of a wrong rank, or that of int.Parse for a count in
        // "ledger", reaches the caller.
        return found.Do(words);
    }

    /// <summary>
    /// Split once for each command, as Run compares it with the beginning of the words and then
    /// uses its length to cut the name off: "trial all" gives "trial" and "all". Words in a name
    /// are separated by exactly one space, since a second one would add an empty word to the name.
    /// A copy made by "with" and another Name would keep the old parts, because the initializer
    /// runs only in the constructor. The field also counts when records are compared, and arrays
    /// are equal only when they are the same object.
    /// </summary>
    readonly string[] parts = Name.Split(' ');

    /// <param name="args">"--help", perhaps with the beginning of a command to see only that; or a word that is no command.</param>
    static int ShowHelp(string[] args)
    {
        // Decides on three things below: whether the rest of the words is a filter, whether a
        // complaint comes first, and what is returned. Only the first word is looked at, so "trial
        // --help" doesn't come here as a request for help; it runs "trial" with "--help" among its
        // words.
        var isAsked = args[0] is "--help" or "-h" or "help";
        // Joined again with spaces, to be compared with whole names: "--help trial all" looks for
        // "trial all". Without further words, and after an unknown command, it is empty; each name
        // begins with the empty string, so then the whole table is shown.
        var wanted = isAsked ? string.Join(' ', args[1..]) : "";
        // Names only the first word, even when a later one is at fault for a longer name: "trail
        // all" complains about "trail". The line break in the text adds to that of WriteLine and
        // leaves an empty line before the help.
        if (!isAsked)
            Console.WriteLine($"There is no command \"{args[0]}\".\n");
        // Printed in all cases, before anything is looked up. When the filter fits no command, as
        // in "--help xyz", these two lines are all that appears.
        Console.WriteLine("dotnet run --project content             checks the world and packs what has changed");
        Console.WriteLine("dotnet run --project content -- COMMAND  shows or measures something; words in [] may be left out");
        foreach (var (title, commands) in groups)
        {
            // Compares beginnings of names, unlike Run, which wants whole words: "--help sh" shows
            // "shot" and "show", and "--help trial" shows all kinds of trials, though "sh" can't
            // be run. Titles, parameters and help texts aren't searched.
            var shown = Array.FindAll(commands, command => command.Name.StartsWith(wanted));
            // A group without a fitting command is left out together with its title; otherwise a
            // narrow filter would print a row of titles with nothing below them.
            if (shown.Length > 0)
                Console.WriteLine($"\n{title}");
            // TrimEnd removes the space that is left when a command has no parameters, as with
            // "idle" or "map". Help texts can have several lines; each line break in them, of
            // whatever kind, is replaced by one with six spaces after it, so that all lines stand
            // below the first, which gets its six spaces from the format itself.
            foreach (var command in shown)
                Console.WriteLine($"\n  {$"{command.Name} {command.Words}".TrimEnd()}\n      {command.Help.ReplaceLineEndings("\n      ")}");
        }
        // Help that was asked for counts as a success, and an unknown command as a failure, so
        // that a script which calls a mistyped name can notice it.
        return isAsked ? 0 : 1;
    }

    /// <summary>
    /// The rank is the second word, after the stage or isle, for "place" and "contrast"; with fewer
    /// words it is Normal, and further ones are ignored. To give a rank for all isles, "contrast"
    /// therefore needs "all" in front: "contrast all ultimate". Case doesn't matter, and
    /// Enum.TryParse also accepts the number of a value. Any other word throws with a list of the
    /// names, so that a typing error doesn't silently show the normal rank. A language at the end
    /// doesn't get in the way, as Run has removed it: "place 1-1 ko" is Normal.
    /// </summary>
    static BattleRankType Rank(string[] words) => words is not [_, var rank, ..] ? BattleRankType.Normal
        : Enum.TryParse<BattleRankType>(rank, true, out var found) ? found
        : throw new FormatException($"There is no rank {rank}, only {string.Join(", ", Enum.GetNames<BattleRankType>())}.");
}
