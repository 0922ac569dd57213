namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>A turning ring of little companions around a unit, with a model for each number of them.</summary>
public class QorBitSystem : UnitPart
{
    public BitType bitTyep;

    /// <summary>Models for one, two and more; without an entry nothing is shown.</summary>
    public List<SceneObject?> modelPrefabList = [];

    /// <summary>Goes with the unit; below it the node that turns and has the models.</summary>
    public Transform? modelCenterTransform, modelRotationTransform;

    /// <summary>Degrees a second.</summary>
    public Vector3 rotationSpeed;

    /// <summary>The model shown, counted from 0.</summary>
    int nowBitCount = -1;

    /// <summary>Of the models, as of the unit.</summary>
    [Passing]
    Color color = Color.White;

    readonly List<SceneObject> models = [];

    public enum BitType
    {
        Model = 0,
    }

    internal override void FrameStep() => adjustBitCount((Owner as IRinged)?.ThingsInRing ?? 0);

    public void adjustBitCount(int count)
    {
        if (bitTyep == BitType.Model && count - 1 != nowBitCount)
            SetBit(count - 1);
    }

    void SetBit(int index)
    {
        ClearBit();
        CreateBit(index);
        nowBitCount = index;
    }

    void CreateBit(int index)
    {
        if (modelRotationTransform == null || modelPrefabList.ElementAtOrDefault(index) is not { } template)
            return;
        var model = Objects.Instantiate(template, modelRotationTransform);
        (model.Transform.LocalPosition, model.Transform.LocalRotation, model.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        models.Add(model);
        color = Color.White;
        if (modelCenterTransform != null)
            Unit.GetAvatar()?.Surroundings.Add(modelCenterTransform);
    }

    void ClearBit()
    {
        models.ForEach(model => Objects.Destroy(model));
        models.Clear();
    }

    /// <summary>Runs after the unit has moved.</summary>
    internal override void LateStep()
    {
        if (modelCenterTransform == null)
            return;
        TakeUnitsColor();
        modelCenterTransform.Position = Unit.Transform.Position;
        if (modelRotationTransform == null)
            return;
        if (Unit.GetSkillManager()?.IsZedareHitStop() != true)
            modelRotationTransform.Rotate(rotationSpeed * Time.Frame);
        modelRotationTransform.LocalScale = Vector3.One;
    }

    void TakeUnitsColor()
    {
        var now = Unit.GetAvatar()?.GetNowModelColor() ?? Color.White;
        if (now == color)
            return;
        color = now;
        foreach (var model in models)
            QorAvatarManager.Paint(model, color);
    }

    internal override void SetDisplay(bool on) => modelCenterTransform.Alive()?.Object.SetActive(on);

    /// <summary>Destroys the models together with the unit; they are created again when it returns.</summary>
    internal override void DisableStep()
    {
        ClearBit();
        nowBitCount = -1;
    }
}
