namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Moths around a flame. Each makes it stronger, and it can't hold more of them than its skill level.</summary>
public partial class MothFlock : ThingRing
{
    const int Levels = 5;

    const float LargeMoth = 1.5f;

    /// <summary>Attack rates without any moth, with one, and so on up to the number that the level allows; one level after another.</summary>
    public float[] papillonAttackRate = [];

    [Lasts]
    internal int papillonCount;

    public void AddPapillon(int skillLevel) => papillonCount = Math.Min(papillonCount + 1, Math.Max(skillLevel, 1));

    public void DeletePapillons() => papillonCount = 0;

    protected override int Count => papillonCount;

    internal override void FrameStep()
    {
        // Sweets make the flame larger, and the moths with it.
        ofudaScale = Unit is QorPlayerBattleController2 { powerUpSweets: true } ? LargeMoth : 1;
        base.FrameStep();
    }

    internal override void ModeChanged(CharaMode oldMode)
    {
        if (Unit.nowMode == CharaMode.Dead)
            DeletePapillons();
    }

    internal override void BeginAgain() => DeletePapillons();

    /// <summary>The factor applies to the unit's attacks, not to contacts in flight.</summary>
    public float RateOf(QorBattleController2 unit, int skillLevel) =>
        unit.nowMode.IsStriking() ? GetPapillonRate(skillLevel, papillonCount) : 1;

    float GetPapillonRate(int skillLv, int papillonNum)
    {
        var level = Math.Clamp(skillLv, 1, Levels);
        // Rows of 2, 3, 4 … rates.
        var row = (level - 1) * (level + 2) / 2;
        return papillonAttackRate.Length == 0 ? 1 : papillonAttackRate[Math.Min(row + Math.Min(papillonNum, level), papillonAttackRate.Length - 1)];
    }
}
