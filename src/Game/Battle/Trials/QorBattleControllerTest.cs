/*
 * Puts the unit back into a fixed pose at each touch, wherever it lands, and makes it use its hit
 * skill, for as long as the component is enabled.
 */
namespace Vantoria.Game.Battle.Trials;

/// <summary>Every touch lets a unit of the test scene strike.</summary>
public class QorBattleControllerTest : Component
{
    /// <summary>Above the ground.</summary>
    const float Height = 0.7f;

    public QorPlayerBattleController2? testBattleController;

    protected override void CreationStep() => QorPatchManager.Instance.LoadPatchList();

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += Touch;

    /// <summary>
    /// The event belongs to the class, so a handler left on it would go on being called after
    /// disabling.
    /// </summary>
    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= Touch;

    public void execSkill1() => testBattleController.Alive()?.GoHitSkill();

    void Touch(Vector2 position)
    {
        if (testBattleController.Alive()?.Transform is not { } node)
            return;
        (node.LocalPosition, node.LocalRotation, node.LocalScale) = (new(0, Height, 0), Quaternion.Identity, Vector3.One);
        execSkill1();
    }
}
