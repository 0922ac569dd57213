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
    public static Words Note(this SkillPattern pattern) => pattern switch
    {
        SkillPattern.Blast => ("Bursts and hits all foes nearby.", "はじけて、近くの敵すべてに当たる。"),
        SkillPattern.Line => ("Runs straight through a row of foes.", "一直線に走り、並んだ敵を貫く。"),
        SkillPattern.Ring => ("A ring spreads and hits what it meets.", "輪が広がり、ふれた敵に当たる。"),
        SkillPattern.Rain => ("Falls from above on many foes.", "空から降り、多くの敵に当たる。"),
        SkillPattern.Homing => ("Seeks out the nearest foes.", "近い敵を追いかける。"),
        SkillPattern.Wall => ("Raises a wall that friends bounce off.", "仲間がはね返る壁を立てる。"),
        SkillPattern.Pull => ("Draws foes together.", "敵を一か所に引き寄せる。"),
        SkillPattern.Shove => ("Pushes foes far away.", "敵を遠くへ押しやる。"),
        SkillPattern.Leap => ("Leaps high and lands hard.", "高く跳び、強く着地する。"),
        SkillPattern.Heal => ("Gives the party HP back; foes nearby get a hot splash.", "全員のHPを回復し、近くの敵には熱いしぶきがかかる。"),
        SkillPattern.Poison => ("Hurts foes a little each turn.", "敵に毎ターン少しずつ傷を負わせる。"),
        SkillPattern.TimeStop => ("Foes wait a turn, a boss only now and then.", "敵を1ターン休ませる。ボスにはたまに効く。"),
        _ => throw new ArgumentOutOfRangeException(nameof(pattern)),
    };
}
