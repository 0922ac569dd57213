/*
 * Frees the unit from hit stop and from its node, then sets it moving in a line if it is a bullet.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Lets a bullet fly straight.</summary>
public class QorSkillLineForceElement2 : QorSkillBaseElement2
{
    public float lineSpeed;

    public override void RunElement()
    {
        if (recoveryFlag || parentSkillManagerScr.Alive() is not { } manager)
            return;
        if (manager.IsHitStop())
            manager.EndHitStop();
        parentBattleController.Alive()?.DetachNode();
        // Other kinds of unit are freed as well, but get no speed.
        if (parentBattleController.Alive() is QorBulletBattleController2 bullet)
            bullet.SetLineMove(lineSpeed);
    }
}
