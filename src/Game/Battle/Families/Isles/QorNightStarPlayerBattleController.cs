namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Tallow: Its lights fly out and come home with something to feed on, and each time one more moth gathers at the flame.</summary>
public partial class QorNightStarPlayerBattleController : QorEvolvedPlayerBattleController
{
    public MothFlock papillons = new();

    /// <summary>By skill level, while sweets make it larger.</summary>
    public string[] largeAttackSkillNames = [], largeTapSkillNames = [];

    /// <summary>Lights that have not fed it yet.</summary>
    readonly List<int> drainBulletIDList = [];

    public override float GetAtkPower() => base.GetAtkPower() * papillons.RateOf(this, skillLevel);

    public override string GetTapSKillName(int index) => Large(0, largeTapSkillNames, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) => Large(1, largeAttackSkillNames, index) ?? base.GetNormalSkillName(index);

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        drainBulletIDList.Add(bulletID);
    }

    public override void NotifyRecoveryHP(int useid, float recoveryValue)
    {
        base.NotifyRecoveryHP(useid, recoveryValue);
        if (drainBulletIDList.Remove(useid))
            papillons.AddPapillon(skillLevel);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Lights that went out on their way have no effect any more.
        if (nowMode == CharaMode.RouletteWait)
            drainBulletIDList.Clear();
    }

    string? Large(int ownList, string[] names, int index) => !powerUpSweets ? null
        : NameOf(weapon => weapon.GetExpantionSkillName(ownList, index)) ?? names.ElementAtOrDefault(index);
}
