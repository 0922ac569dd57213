/*
 * Ties the paper screens of onmyoujiSystem to her actions: mode changes and skill previews restart
 * them, and each tap or normal skill first restores some. CreationStep joins the system to its
 * ring, and the calls pass her current skillLevel.
 */
namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Wisteria: Paper screens hang around her. One that tears throws the blow back.</summary>
public class QorBC520GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public QorOnmyoujiSystem2 onmyoujiSystem = new();

    readonly PaperRing screens = new();

    /// <summary>The screens know by themselves how strongly they throw.</summary>
    public override float GetDamageReflectRate(QorBattleController2? assailantBC) => 1;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        onmyoujiSystem.battleChangeMode(this, skillLevel);
        onmyoujiSystem.RestartOfudaHp(this, skillLevel);
    }

    public override void RestartSkillPreView()
    {
        onmyoujiSystem.RestartSkillPreView(this, skillLevel);
        onmyoujiSystem.RestartOfudaHp(this, skillLevel);
    }

    public override void GoTapSkill(int index)
    {
        // Comes before the base call, so the screens are restored before the skill starts.
        Hang();
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Hang();
        base.GoNormalSkill(index, isMain);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        screens.Wrap(onmyoujiSystem, yieldsToSweets: true);
    }

    void Hang()
    {
        // Only a running unit gets attackRestoreCount screens back; the restarts on mode change
        // and preview don't ask for this.
        if (IsRunning())
            onmyoujiSystem.RestoreOfuda(this, onmyoujiSystem.attackRestoreCount, skillLevel);
    }
}
