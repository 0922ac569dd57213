namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Chooses among effects, moves them in all directions and gives them the size of the owner.</summary>
public class QorSkillParticleElement3 : QorSkillParticleElement2
{
    public ParticleSelectMode particleSelectMode;

    /// <summary>Effects to choose from; by size, from small to large.</summary>
    public string[] exParticleNames = [];

    public Vector3 offsetPosition;
    public OffsetYZSpace offsetYZSpace;
    public ScaleMode scaleMode;

    /// <summary>Sizes of models up to which the first, the second … effect is meant; the usual three sizes when empty.</summary>
    public float[] customModelSizes = [];

    public enum ParticleSelectMode
    {
        None = 0,
        ModelSizeSML = 1,
        Random = 2,
    }

    public enum OffsetYZSpace
    {
        World = 0,

        /// <summary>Up and forward of the element; across the stage stays as it is.</summary>
        Local = 1,
    }

    public enum ScaleMode
    {
        None = 0,
        SkillScale = 1,
        ModelScale = 2,
    }

    protected override Vector3 Offset => offsetPosition;

    protected override Vector3 Place => offsetYZSpace == OffsetYZSpace.World ? base.Place
        : Transform.Position + new Vector3(offsetPosition.X, 0, 0) + Transform.Forward * offsetPosition.Z + Transform.Up * offsetPosition.Y;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange(exParticleNames);
    }

    protected override string getparticleName() => particleSelectMode switch
    {
        ParticleSelectMode.Random => OneOf(exParticleNames),
        ParticleSelectMode.ModelSizeSML => NameForSize(),
        _ => particleName,
    };

    protected override void Attach(SceneObject effect)
    {
        if (scaleMode != ScaleMode.None && GetSkillManager() is { } owner)
            effect.Transform.LocalScale = scaleMode == ScaleMode.SkillScale ? owner.GetSkillScaleVector() : owner.GetModelScaleVector();
        base.Attach(effect);
    }

    protected static string OneOf(string[] names) => names.Length > 0 ? names[Rand.Aside.Range(0, names.Length)] : "";

    string NameForSize()
    {
        var unit = GetBattleController();
        if (customModelSizes.Length == 0)
            return exParticleNames.ElementAtOrDefault(unit.Alive()?.GetModelSizeType() ?? 0) ?? "";

        var size = unit.Alive()?.myAvatar.Alive()?.GetModelSize() ?? 1;
        var index = customModelSizes.Count(limit => size > limit);
        return exParticleNames.ElementAtOrDefault(Math.Min(index, exParticleNames.Length - 1)) ?? "";
    }
}
