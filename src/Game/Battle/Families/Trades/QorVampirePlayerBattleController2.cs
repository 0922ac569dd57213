/*
 * Declares the settings and counters of a player unit that drains attack power and gathers small
 * bats, on top of QorPlayerBattleController2.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Sips strength; one bat more for each sip.</summary>
[StillToCome]
public partial class QorVampirePlayerBattleController2 : QorPlayerBattleController2
{
    public float horizonLockDrag = 1;
    public string hoveringSkillName = "";
    /// <summary>
    /// Starts empty, so a lookup by index needs a bounds check first.
    /// </summary>
    public int[] AtkDrainPowerCounts = [];
    public Transform? BatRotationTransform;
    public float SmallBatSize = 0.2f;
    public string SmallBatAppearanceSkillName = "";
    public float WaitBatAddEffectTime = 0.3f;
    public float IntervalBatAddEffectTime = 0.2f;
    public string[] VampireTapSkillName = [];
    public string[] VampireNormalSkillName = [];

    /// <summary>
    /// Null while no hovering skill object is held.
    /// </summary>
    internal SceneObject? nowHoveringSkillObject;
    internal int AtkDrainPower;
    internal int maxAtkDrainPower;
    internal bool isAlpha;
    internal int AddSmallBatCount;
    internal bool ExecVampireSkill;
}
