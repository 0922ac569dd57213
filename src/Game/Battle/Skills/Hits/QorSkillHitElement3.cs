namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Has other colliders for owners of a greater model.</summary>
public class QorSkillHitElement3 : QorSkillHitElement2
{
    public Collider[] customModelSizeHitColliders = [];

    /// <summary>Model size from which the other colliders are used.</summary>
    public int customModelSize;

    protected override void HitElementEditorSetUp()
    {
        Prepare(hitColliders);
        Prepare(customModelSizeHitColliders);
    }

    protected override void OnUpdate()
    {
        var isGreat = (parentBattleController.Alive()?.myAvatar.Alive()?.GetModelSize() ?? 1) >= customModelSize;
        Switch(hitColliders, IsRunning() && !isGreat);
        Switch(customModelSizeHitColliders, IsRunning() && isGreat);
    }

    public override void Recycle()
    {
        base.Recycle();
        Switch(customModelSizeHitColliders, false);
    }
}
