namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>
/// Crank: Turns her music box, and one of two tin figures does the work. With the crank that is made for her it is always the third one.
/// </summary>
public class QorLucyHeartfiliaPlayerBattleController : QorFairyTailPlayerBattleController
{
    /// <summary>An item; 0 for none.</summary>
    public int m_AquariusWeaponItemId;

    /// <summary>Skills that wind up the box, and those after the performance: for a tap, and for later turns.</summary>
    public string[] m_SummonStartSkillNames = [], m_SummonEndSkillNames = [];

    /// <summary>The first figure comes for that crank only.</summary>
    public MusicBox Box = new();

    public override bool IsEquippingSpecialWeapon() => HoldsOwnWeapon(m_AquariusWeaponItemId, always: false);

    public override void GoTapSkill(int index) => Wind(0);

    public override void GoNormalSkill(int index, bool isMain) => Wind(1);

    protected override void CreationStep()
    {
        base.CreationStep();
        OnBattleInitialize.Add(() => Box.Shut(this));
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, Box.m_SummonStarSpiritAssetNames);
    }

    void Wind(int way) => Box.Play(this, IsEquippingSpecialWeapon() ? 0 : Rand.Range(1, Box.m_SummonStarSpiritAssetNames.Length),
        m_SummonStartSkillNames.ElementAtOrDefault(way), m_SummonEndSkillNames.ElementAtOrDefault(way));
}
