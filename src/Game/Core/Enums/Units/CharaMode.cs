namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Current mode of a unit; a mode change passes the old mode to the unit's change handler.</summary>
public enum CharaMode
{
    None = 0,
    Enter = 1,
    Set = 2,
    Pull = 3,
    ShotWait = 4,
    Shot = 5,
    HitSkill = 6,
    TapSkill = 7,
    Standby = 8,
    SecondSkill = 9,
    FrontBackStep = 10,
    Dead = 11,
    Out = 12,
    Win = 13,
    Lose = 14,
    Bullet = 15,
    RouletteWait = 16,
    DeadOut = 17,
    Transform = 18,
    Surprise = 19,
    Sleep = 20,
    PreViewShot = 21,
    LoseAWave = 22,
    PreViewSet = 23,
    Runaway = 24,
    Resurrection = 25,
}
