namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Makes effects at its place, which then live by themselves; it keeps only their ids.</summary>
public abstract class ParticleElement : QorSkillBaseElement2
{
    /// <summary>Asset path of the effect.</summary>
    public string particleName = "";

    /// <summary>How the effect follows the owner.</summary>
    public LinkMode linkMode;

    /// <summary>A node of the owner's model, for the modes that need one.</summary>
    public string linkNodeName = "";

    /// <summary>Offset along the world's X.</summary>
    public float offsetX;

    /// <summary>The effect is not turned with the element.</summary>
    public bool rotationFix;

    public bool particleFadeoutAtTheDestroy;

    /// <summary>Object ids of all created effects, also of destroyed ones.</summary>
    internal readonly List<int> effIds = [];

    /// <summary>Effects are neither made unseen nor made again.</summary>
    protected bool IsSilent => onceFlag || recoveryFlag;

    /// <summary>True when the element keeps no reference to an effect after starting it, so that the pool may reuse it.</summary>
    internal virtual bool LetsGo => false;

    protected virtual Vector3 Offset => new(offsetX, 0, 0);

    protected virtual Vector3 Place => Transform.Position + Offset;

    protected override void DestructionStep()
    {
        if (particleFadeoutAtTheDestroy)
            ForEachEffect(static effect => effect.RunFadeOut());
        base.DestructionStep();
    }

    public override void Recycle()
    {
        base.Recycle();
        effIds.Clear();
    }

    public override void GetAssetBundles(List<string> list) => list.Add(particleName);

    protected virtual string getparticleName() => particleName;

    /// <summary>Makes one effect now; none while its asset is not loaded.</summary>
    protected virtual void playParticle() => MakeEffect(FindTemplate(getparticleName()));

    protected SceneObject? FindTemplate(string name) =>
        name == "" || parentSkill == null ? null : QorPatchManager.Instance.Alive()?.GetAssetBundleObject(parentSkill.Object, name) as SceneObject;

    protected SceneObject? MakeEffect(SceneObject? template) => MakeEffect(template, Place);

    protected SceneObject? MakeEffect(SceneObject? template, Vector3 place)
    {
        if (template == null || parentSkill == null)
            return null;
        var turn = rotationFix ? Quaternion.Identity : Transform.Rotation;
        var size = FitOwner(template, ref place);
        var front = QorParticleManager.Before(place, size);
        if (LetsGo && QorSkillPoolManager.Instance.Alive()?.spentEffects.Show(template, front, turn) is { } shown)
        {
            shown.Get<QorParticleManager>()?.Surround(place, size);
            Attach(shown);
            return shown;
        }
        if (QorObjectPoolManager.Instance.Alive()?.CreatePooled(parentSkill.Object, template, front, turn) is not { } effect)
            return null;
        effect.Get<QorParticleManager>()?.Surround(place, size);
        Attach(effect);
        effIds.Add(effect.Id);
        return effect;
    }

    /// <param name="place">Higher on a large owner: a companion's body grows more than its skills, and a boss is taller than its scale tells.</param>
    /// <returns>The size of an effect that surrounds a large owner; 1 for all others.</returns>
    protected float FitOwner(SceneObject template, ref Vector3 place)
    {
        const float usualHeight = 2, middle = .6f;
        if (template.Get<QorParticleManager>() is not { fitsOwner: true } || GetSkillManager() is not { } owner)
            return 1;
        var size = MathF.Max(owner.GetModelScale(), 1);
        if (size > 1)
        {
            var skill = parentSkill!.Transform;
            place += (Transform.Position - skill.Position) * (size / skill.WorldScale.Y - 1);
        }
        if (owner.GetBattleController() is not { } unit)
            return size;
        var feet = unit.Transform.Position.Y;
        size = MathF.Max(size, (unit.GetHpPoint().Y - feet) / usualHeight);
        if (size > 1)
            place.Y = MathF.Max(place.Y, feet + middle * size);
        return size;
    }

    /// <summary>Applies the owner's values to a new effect.</summary>
    protected virtual void Attach(SceneObject effect)
    {
        if (GetSkillManager() is not { } owner)
            return;
        if (QorObjectTracer2.IsLinkMode(linkMode) && effect.Get<QorObjectTracer2>() is { } tracer)
            Link(tracer, owner);
        if (owner.GetAvatar() is { } avatar)
            effect.Get<QorSkillAdjustParticleLayerToAvatar>()?.SetTargetAvatar(avatar);
        effect.Get<WoolScraps>()?.Dye(owner.GetBattleController());
        if (owner.GetBattleController() is { } thrower)
            effect.Get<ThrownEffect>()?.FlyFrom(thrower.GetTargetPoint());
    }

    protected virtual void Link(QorObjectTracer2 tracer, QorSkillManager2 owner)
    {
        if (owner.GetAvatar() is { } avatar)
            tracer.SetTraceTarget(avatar, Transform, linkMode, linkNodeName, true, Offset, rotationFix);
        else
            tracer.SetTraceTarget(owner.Transform, Transform, linkMode, linkNodeName, true, Offset, rotationFix);
    }

    protected void ForEachEffect(Action<QorParticleManager> step)
    {
        if (effIds.Count == 0 || QorSkillPoolManager.Instance is not { } pool)
            return;
        foreach (var id in effIds)
        {
            if (pool.GetParticleManager(id) is { } effect)
                step(effect);
        }
    }
}
