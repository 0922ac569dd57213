using System.Collections;

namespace Vantoria.Game.Battle.Units.Party;

/// <summary>A short-lived copy of a unit, made by a skill. It may collect items on its way for the original.</summary>
public partial class QorCopyAvatarBattleController2 : QorBattleController2
{
    /// <summary>Seconds.</summary>
    public float maxLifeTime = 10;

    /// <summary>Frames for which it is not seen.</summary>
    public int startInvisibleFrame;

    /// <summary>Gathers coins and items.</summary>
    public bool getItem;

    /// <summary>Frames until its place counts: at first it stands where it was made.</summary>
    public int getItemDelayFrame = 2;

    /// <summary>Node of the model; empty for the unit's own middle.</summary>
    public string bodyCenterNodeName = "";

    /// <summary>Prepared.</summary>
    public List<Collider> myColliders = [];

    internal QorBattleController2? originalBattleController;

    Transform? targetTransform;
    Vector3 oldPosition2;

    /// <summary>Frames since it began to gather.</summary>
    int getItemRunning;

    string? startSkillAssetName;

    protected override void CreationStep()
    {
        base.CreationStep();
        if (startInvisibleFrame > 0)
            SetDisplay(false, false);
        (myUnitType, nowMode) = (UnitType.CopyAvatar, CharaMode.Standby);
    }

    protected override void StartStep()
    {
        base.StartStep();
        GoDirectSkill(startSkillAssetName, true, false);
        if (startInvisibleFrame > 0)
            StartRoutine(startInvisible());
        Destroy(Object, maxLifeTime);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (getItem)
            Gather();
    }

    protected override void editorSetup()
    {
        base.editorSetup();
        myColliders = [.. Object.GetAllBelow<Collider>(inactive: true)];
    }

    public void SetStartSkillAssetName(string? assetPath) => startSkillAssetName = assetPath;

    public void SetOriginalBattleController(QorBattleController2? bc) => originalBattleController = bc;

    public void SetColliderEnabled(bool sw)
    {
        foreach (var collider in myColliders)
            collider.Alive()?.Enabled = sw;
    }

    void hitCheckCoinAndItem(Vector3 origin, Vector3 direction, float distance)
    {
        if (originalBattleController.Alive() is { } original)
            QorBattleManager.Instance.Alive()?.GeneralItemHit(origin + direction * distance, origin,
                original.GetSkillManager()?.skillScaleSize ?? 1, original);
    }

    IEnumerator startInvisible()
    {
        // Its start skill may have shown it.
        SetDisplay(false, false);
        for (var i = 0; i < startInvisibleFrame; i++)
            yield return Wait.FrameEnd;
        SetDisplay(true, false);
    }

    void Gather()
    {
        if (getItemRunning == 0)
        {
            targetTransform = string.IsNullOrEmpty(bodyCenterNodeName) ? Transform : GetAvatar()?.GetNode(bodyCenterNodeName);
            getItem = targetTransform != null;
            getItemRunning = 1;
            return;
        }
        if (targetTransform.Alive() is { } node)
        {
            var place = node.Position with { X = 0 };
            if (getItemRunning == getItemDelayFrame)
                oldPosition2 = place;
            if (getItemRunning >= getItemDelayFrame)
            {
                var way = place - oldPosition2;
                hitCheckCoinAndItem(oldPosition2, Maths.Normal(way), way.Length());
                oldPosition2 = place;
            }
        }
        getItemRunning++;
    }
}
