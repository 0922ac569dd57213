using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>For how long everybody waits for a companion after the last blow of his skill: until then a number is read, beyond that nothing happens.</summary>
internal static class WaitTimes
{
    /// <summary>The Hush there are many.</summary>
    const int Stage = 307, PartySize = 4;

    /// <summary>Seconds after which a player wonders.</summary>
    const float Long = .6f;

    /// <param name="words">"own" for the weapons that are made for companions; "told" also lists those for whom nobody waits; then names, or none for all.</param>
    public static int Run(string outFolder, string[] words)
    {
        var (own, told) = (words.Contains("own"), words.Contains("told"));
        var names = Array.FindAll(words, word => word is not ("own" or "told"));
        var units = Array.FindAll(Units.All, unit => (names.Length == 0 || names.Contains(unit.Name.En)) && (!own || unit.OwnWeapon != null));
        var screen = Console.Out;
        screen.WriteLine("Seconds from the last blow until others may act, and from the beginning: tap from the left, right | turn, right");
        foreach (var party in units.Chunk(PartySize))
        {
            Console.SetOut(TextWriter.Null);
            using var ground = new BattleGround(outFolder, Stage);
            var rehearsal = Rehearsal.Begin(ground, Stage, BattleGround.LevelFor(Stage), party, own ? BattleGround.GiveOwnWeapons : null);
            Console.SetOut(screen);
            foreach (var who in party)
            {
                var unit = rehearsal.Member(who);
                var home = unit.Transform.Position;
                List<(float Waited, float Lasted)> all = [];
                foreach (var isTap in (ReadOnlySpan<bool>)[true, false])
                    foreach (var isFromRight in (ReadOnlySpan<bool>)[false, true])
                        all.Add(unit.Object.Active ? Measure(rehearsal, unit, isTap, isFromRight) : default);
                unit.Transform.Position = home;
                if (told || all.Exists(one => one.Waited > Long))
                    screen.WriteLine($"{who.Name.En,-22} {string.Join(" | ", all.Select(one => $"{one.Waited,5:0.00} {one.Lasted,5:0.00}"))}");
            }
        }
        return 0;
    }

    static (float Waited, float Lasted) Measure(Rehearsal rehearsal, QorPlayerBattleController2 unit, bool isTap, bool isFromRight)
    {
        rehearsal.RestoreFoes(1e6f);
        float begun = 0, blow = 0, free = 0;
        rehearsal.Play(unit, isTap, isFromRight, () =>
        {
            if (begun == 0)
                begun = blow = free = Time.Now;
            if (isTap ? unit.IsShot() : unit.Is2ndAttackMode() || unit.IsSkillInterval() || unit.IsWaitForSkillFinish())
                free = Time.Now;
            foreach (var foe in rehearsal.Battle.enemyUnits)
            {
                if (foe.hpPower < foe.GetMaxHp() && free == Time.Now)
                    blow = Time.Now;
                foe.hpPower = foe.GetMaxHp();
            }
        });
        return (free - blow, free - begun);
    }
}
