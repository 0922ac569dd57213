namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Has other colliders for owners of a greater model.</summary>
public class QorSkillHitElement3 : QorSkillHitElement2
{
    public Collider[] customModelSizeHitColliders = [];

    /// <summary>Model size from which the other colliders are used.</summary>
    public int customModelSize;

    bool IsGreat => (parentBattleController.Alive()?.myAvatar.Alive()?.GetModelSize() ?? 1) >= customModelSize;

    protected override Collider[] Areas => IsGreat ? customModelSizeHitColliders : hitColliders;

    protected override void HitElementEditorSetUp()
    {
        Prepare(hitColliders);
        Prepare(customModelSizeHitColliders);
    }

    protected override void OnUpdate()
    {
        Switch(hitColliders, IsRunning() && !IsGreat);
        Switch(customModelSizeHitColliders, IsRunning() && IsGreat);
    }

    public override void Recycle()
    {
        base.Recycle();
        Switch(customModelSizeHitColliders, false);
    }
}
