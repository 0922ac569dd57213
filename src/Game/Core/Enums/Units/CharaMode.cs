namespace Vantoria.Game.Core.Enums.Units;

/// <summary>What a unit is doing, in the order of its life. Stored battles and templates know the numbers.</summary>
public enum CharaMode
{
    /// <summary>In no battle, or not yet lined up.</summary>
    None = 0,

    /// <summary>An enemy, supporter or guest comes in, until all of them stand.</summary>
    Enter = 1,

    /// <summary>A companion waits in the line.</summary>
    RouletteWait = 16,

    /// <summary>It was chosen, and stands on the launch mark.</summary>
    Set = 2,

    /// <summary>It is pulled back.</summary>
    Pull = 3,

    /// <summary>It was let go; the princess runs up to kick it.</summary>
    ShotWait = 4,

    /// <summary>It flies, until it strikes something, is tapped or has come to rest.</summary>
    Shot = 5,

    /// <summary>The blow at its first contact.</summary>
    HitSkill = 6,

    /// <summary>The attack that the player has set off by a tap.</summary>
    TapSkill = 7,

    /// <summary>Stands on the field until its side has its turn.</summary>
    Standby = 8,

    /// <summary>Its turn: it steps to where it can strike.</summary>
    FrontBackStep = 10,

    /// <summary>Its turn: it attacks by itself.</summary>
    SecondSkill = 9,

    /// <summary>Fallen. It lies there, and may get up again.</summary>
    Dead = 11,

    /// <summary>Gets up.</summary>
    Resurrection = 25,

    /// <summary>Thrown out of the stage.</summary>
    Out = 12,

    /// <summary>Left behind when the party went on, or spent with its one attack.</summary>
    DeadOut = 17,

    /// <summary>Taken away for the rest of the wave.</summary>
    LoseAWave = 22,

    /// <summary>An enemy that has run away.</summary>
    Runaway = 24,

    /// <summary>Its other form is there in its place.</summary>
    Transform = 18,

    /// <summary>Is glad: the wave is won, or the battle.</summary>
    Win = 13,

    /// <summary>A thief who leaves without loot.</summary>
    Lose = 14,

    /// <summary>Bullets, all their time, and things that are summoned.</summary>
    Bullet = 15,

    /// <summary>A gimmick that rests until something wakes it.</summary>
    Sleep = 20,

    /// <summary>No unit uses it yet.</summary>
    Surprise = 19,

    /// <summary>In the preview of a skill: stands ready, and flies.</summary>
    PreViewSet = 23,
    PreViewShot = 21,
}

/// <summary>What several modes have in common.</summary>
public static class CharaModes
{
    /// <summary>In the line, or the first of it: what wears off in a wave is whole again.</summary>
    public static bool IsInLine(this CharaMode mode) => mode is CharaMode.RouletteWait or CharaMode.Set;

    /// <summary>Still to be shot. Nothing strikes it.</summary>
    public static bool IsBeforeShot(this CharaMode mode) => mode is CharaMode.RouletteWait or CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait;

    /// <summary>Plays its attack, tapped or in its turn; a blow at the first contact is none.</summary>
    public static bool IsStriking(this CharaMode mode) => mode is CharaMode.TapSkill or CharaMode.SecondSkill;

    /// <summary>Lost to the wave: fallen, thrown out, left behind or taken away.</summary>
    public static bool IsBeaten(this CharaMode mode) => mode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut or CharaMode.LoseAWave;
}
