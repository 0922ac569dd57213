using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Knacks;

namespace Vantoria.Content.World;

/// <summary>Basic course of a member's battle skill; the skills are built from these patterns.</summary>
internal enum SkillPattern
{
    Blast,
    Line,
    Ring,
    Rain,
    Homing,
    Wall,
    Pull,
    Shove,
    Leap,
    Heal,
    Poison,
    TimeStop,
}

/// <summary>Way in which a skill's thing plays the pattern.</summary>
internal enum SkillVerb
{
    None,
    Drop,
    Roll,

    /// <summary>Dashes from foe to foe.</summary>
    Dash,

    /// <summary>There and back in a bow.</summary>
    Return,

    /// <summary>Swings on a line and brings back the units that it has met.</summary>
    Swing,

    /// <summary>Several circle around their owner, and each leaves for another foe.</summary>
    Orbit,

    /// <summary>Comes from all sides.</summary>
    Close,

    /// <summary>Three are dealt, and one of them is played.</summary>
    Deal,

    /// <summary>Three reels turn and stop one after another.</summary>
    Spin,

    /// <summary>Several stand around their owner and pop.</summary>
    Guard,

    /// <summary>Comes alive and acts by itself.</summary>
    Summon,

    /// <summary>All stands still.</summary>
    Still,
}

internal static class SkillPatterns
{
    /// <summary>Of all healers, however they heal: they are sometimes alone with foes.</summary>
    public static readonly Words Splashes = ("Strikes foes nearby.", "近くの敵をすべて攻撃。");

    /// <summary>Of those whose blow reaches farther than others of its pattern.</summary>
    public static readonly Words Widely = ("Strikes all foes nearby.", "近くの敵をすべて攻撃。");

    public static Words Note(this SkillPattern pattern) => pattern switch
    {
        SkillPattern.Blast => ("Strikes all foes close by.", "すぐそばの敵をすべて攻撃。"),
        SkillPattern.Line => ("Strikes all foes in a row ahead.", "前に並んだ敵をすべて攻撃。"),
        SkillPattern.Ring => Whom.Around(CompanionMove.Rings),
        SkillPattern.Rain => Whom.FromAbove(CompanionMove.Drops),
        SkillPattern.Homing => Whom.Nearest(CompanionMove.Seekers),
        SkillPattern.Wall => Words.Around(("Strikes foes nearby, and puts up a wall behind them ({0} turns): friends bounce off it.",
            "近くの敵をすべて攻撃し、その後ろに壁を立てる（{0}ターン）。仲間は壁ではね返る。"), StandingWall.Turns),
        SkillPattern.Pull => ("Strikes foes nearby and draws them closer.", "近くの敵をすべて攻撃し、引き寄せる。"),
        SkillPattern.Shove => ("Strikes foes nearby and pushes them far away.", "近くの敵をすべて攻撃し、遠くへ押しやる。"),
        SkillPattern.Leap => ("Leaps up, and strikes all foes nearby when landing.", "高く跳び、着地で近くの敵をすべて攻撃。"),
        SkillPattern.Heal => Words.Joined([("Heals all friends.", "仲間全員のHPを回復。"), Splashes]),
        SkillPattern.Poison => Touches(EffectWords.Of(BuffType.Poison)),
        SkillPattern.TimeStop => Touches([.. EffectWords.Of(blow => Marks.Holds(blow, 0))]),
        _ => throw new ArgumentOutOfRangeException(nameof(pattern)),
    };

    static Words Touches(params Words[] effects) => Words.Joined([("Strikes foes nearby.", "近くの敵をすべて攻撃。"), .. effects]);
}
