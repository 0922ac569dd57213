using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Lists what the skill of each companion does to enemies and friends, below its description: both should say the same.</summary>
internal static class SkillEffects
{
    /// <summary>Attributes count from this rank on.</summary>
    const int Stage = 307, Rank = 6, PartySize = 4;

    /// <summary>From the nearest enemy, and from one friend to the next.</summary>
    const float Distance = 2.4f, Gap = 1.4f;

    /// <summary>Seconds until a skill has ended.</summary>
    const float Usual = 3.5f, Longest = 12;

    /// <summary>Hit points of a unit, which nobody takes at one blow, and the share that friends have left.</summary>
    const float Health = 20_000, Hurt = .5f;

    static readonly AttributeType[] attributes = [AttributeType.Goo, AttributeType.Choki, AttributeType.Par];

    /// <param name="names">Empty for all.</param>
    public static int Run(string outFolder, string[] names)
    {
        var screen = Console.Out;
        foreach (var party in Array.FindAll(Units.All, unit => names.Length == 0 || names.Contains(unit.Name.En)).Chunk(PartySize))
        {
            Console.SetOut(TextWriter.Null);
            using var ground = new BattleGround(outFolder, Stage);
            BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
            var battle = ground.Begin(Stage, BattleGround.LevelFor(Stage, Rank), hasHelper: false, Rank);
            BlowPictures.UntilReady(battle);
            var places = battle.enemyUnits.ConvertAll(foe => foe.Transform.Position);
            foreach (var who in party)
            {
                screen.WriteLine($"{who.Name.En}: {who.SkillNote.En}");
                if (battle.playerUnits.Find(unit => unit.GetJob() == who.Job) is QorPlayerBattleController2 { Object.Active: true } unit)
                    screen.WriteLine("    " + Effects(battle, places, unit));
                else
                    screen.WriteLine("    is out until the next wave");
            }
        }
        Console.SetOut(screen);
        return 0;
    }

    static string Effects(QorBattleManager battle, List<Vector3> places, QorPlayerBattleController2 unit)
    {
        var home = unit.Transform.Position;
        var friends = battle.playerUnits.FindAll(friend => friend != unit && friend.Object.Active);
        SortedSet<string> onFoes = [], onFriends = [], onSelf = [];
        HashSet<int> struck = [];
        var taken = new float[attributes.Length];
        float moved = 0, healed = 0;
        // Some are out after their skill.
        for (var round = 0; round < attributes.Length && unit.Object.Active; round++)
        {
            foreach (var (foe, place) in battle.enemyUnits.Zip(places))
            {
                foe.Transform.Position = place;
                foe.AddFeature(UnitFeature.InvalidInstantDeath);
                foe.SetAttribute(attributes[round]);
                foe.ResetAllSkillBuff(true);
                foe.hpMaxPower = foe.hpPower = Health;
            }
            var start = places.MinBy(place => place.Z) - new Vector3(0, 0, Distance);
            foreach (var (i, friend) in friends.Index())
            {
                friend.Transform.Position = start - new Vector3(0, 0, (i + 1) * Gap);
                friend.ResetAllSkillBuff(true);
                friend.hpPower = friend.GetMaxHp() * Hurt;
            }
            unit.ResetAllSkillBuff(true);
            unit.Transform.Position = start;
            unit.SearchingTarget();
            unit.SetNowMode(CharaMode.Shot);
            unit.SetNowMode(CharaMode.TapSkill);
            unit.GoTapSkill();
            var (latest, end) = (Time.Now + Longest, Time.Now + Usual);
            while (Time.Now < end)
            {
                BlowPictures.StepUnseen();
                if (unit.IsTapSkillInterval() && Time.Now < latest)
                    end = MathF.Max(end, Time.Now + 1);
                foreach (var foe in battle.enemyUnits)
                {
                    if (foe.hpPower < Health)
                        struck.Add(foe.GetID());
                    taken[round] += Health - foe.hpPower;
                    foe.hpPower = Health;
                    Note(onFoes, foe);
                }
                foreach (var friend in friends)
                    Note(onFriends, friend);
                Note(onSelf, unit);
            }
            moved += battle.enemyUnits.Zip(places).Average(pair => pair.First.Transform.Position.Z - pair.Second.Z) / attributes.Length;
            healed += friends.Count == 0 ? 0 : friends.Average(friend => friend.hpPower / friend.GetMaxHp() - Hurt) / attributes.Length;
            unit.Transform.Position = home;
            if (unit.Object.Active)
                unit.SetNowMode(CharaMode.Standby);
        }
        return $"{struck.Count} of {places.Count} foes struck; wood {taken[0]:0}, flame {taken[1]:0}, water {taken[2]:0}; moved by {moved:0.0}"
            + List("foes", onFoes) + List("friends", onFriends) + List("itself", onSelf)
            + (MathF.Abs(healed) > .01f ? $"; friends' HP {healed:+0%;-0%}" : "");

        static string List(string whom, SortedSet<string> effects) => effects.Count == 0 ? "" : $"; {whom}: {string.Join(' ', effects)}";
    }

    static void Note(SortedSet<string> seen, QorBattleController2 unit)
    {
        foreach (var effect in unit.buffStatus)
            seen.Add(effect.buffType.ToString());
    }
}
