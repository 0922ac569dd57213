using System.Collections;

namespace Vantoria.Game.Battle.Families.Bakers;

/// <summary>
/// A baker from the Honeycomb Moon, in a shell of biscuit and honey that holds off all but the hardest blows. Thrown out of the stage, he comes back.
/// </summary>
public partial class QorHeroPlayerBattleController : QorVadiroPlayerBattleController
{
    public OutLanding Landing = new();

    /// <summary>He has it from the beginning of a battle on.</summary>
    public BuffType myBuff;

    public bool useShield;
    public ShieldResetType shieldResetType;

    /// <summary>Layers of the shell.</summary>
    public int startShieldCount;

    /// <summary>A blow up to this does not break one.</summary>
    public float shieldPower;

    /// <summary>Nobody can buy lessons in this trade: the player knows all of it with its tool.</summary>
    const int BestLevel = 5;

    public enum ShieldResetType
    {
        /// <summary>A new shell when nothing is left of the old one.</summary>
        None = 0,

        /// <summary>The shell is repaired in each turn.</summary>
        Wave = 1,
    }

    public bool isComeback => Landing.IsComeback;

    public override void SetSkillLevel(int level) => base.SetSkillLevel(IsPlayer() ? BestLevel : level);

    public void ResetShieldBuff()
    {
        if (!useShield)
            return;
        var shell = GetBuff(BuffType.SweetsShield);
        if (shell != null && shieldResetType == ShieldResetType.None)
            return;
        for (var layers = shell?.repeatCount ?? 0; layers < startShieldCount; layers++)
            GiveBuff(BuffType.SweetsShield);
    }

    public override void SetOutMode(bool deadHeart)
    {
        if (!Landing.Catch(this))
            base.SetOutMode(deadHeart);
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        yield return base.NotifyBattleInitialize();
        TakeOwnBuff();
        ResetShieldBuff();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (!nowMode.IsInLine())
            return;
        TakeOwnBuff();
        ResetShieldBuff();
    }

    /// <summary>Some effects end when he falls.</summary>
    void TakeOwnBuff()
    {
        if (myBuff != BuffType.None && GetBuff(myBuff) == null)
            GiveBuff(myBuff);
    }

    protected void GiveBuff(BuffType type) => SetSkillBuff(type, QorBuff2.RestTurnTypes.Default, 1, shieldPower, skillLevel,
        "", "", "", "", "", "", 0,
        AttributeType.None, NewAttributeType.None);
}
