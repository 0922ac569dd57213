namespace Vantoria.Game.Figures;

// One set is shown while the next is loaded; it is exchanged when all of the new one is there.
public partial class QorAvatar
{
    /// <summary>The set shown, the newest one asked for, and the one between them that is being loaded.</summary>
    internal QorAvatarRequest? nowEquip, nextEquip, loadingEquip;

    /// <summary>A thing of many pieces shows more of them the better the skill is. Whoever dresses a figure without a unit tells its level.</summary>
    internal int SkillLevel { get => GetBattleController() is QorPlayerBattleController2 unit ? unit.skillLevel : field; set; }

    /// <summary>Asks for a set; shown at once when all of it is loaded already.</summary>
    public void LoadAvatar(string? bodyAssetName, string?[]? equipAssetNames)
    {
        if (string.IsNullOrEmpty(bodyAssetName) && equipAssetNames is not { Length: > 0 })
            return;
        Discard(ref nextEquip);
        nextEquip = MakeRequest();
        nextEquip.SetAvatarRequest(bodyAssetName, equipAssetNames);
        UpdateLoading();
    }

    /// <summary>Copies the other avatar's equipment.</summary>
    public void CopyAvatar(QorAvatar? srcAvatar)
    {
        if (srcAvatar.Alive()?.nowEquip.Alive() is { } worn)
            LoadAvatar(worn.GetBodyAssetName(), worn.GetEquipAssetNames());
    }

    public bool CheckLoading() => IsDone(nowEquip) && IsDone(nextEquip) && IsDone(loadingEquip);

    public bool CheckLoadingEquipState() => loadingEquip != null;

    public bool CheckCompleteEquip() => loadingEquip == null && nextEquip == null && nowEquip != null;

    public void DestroyAvatar()
    {
        Discard(ref nextEquip);
        Discard(ref loadingEquip);
        Discard(ref nowEquip);
    }

    public QorAvatarRequest? GetNowEquip() => nowEquip.Alive();

    public QorAvatarBody? GetAvatarBody() => nowEquip.Alive()?.GetAvatarBody();

    public SceneObject? GetNormalEquipObject() => nowEquip.Alive()?.GetNormalEquipObject();

    public QorAvatarAdditionalData? GetAvatarAdditionalData() =>
        nowEquip.Alive()?.Object.Get<QorAvatarSkinEquipAdditionalData>()?.AdditionalData;

    public string? GetTapSkillAssetName(int index) => nowEquip.Alive()?.GetTapSkillAssetName(index);

    public string? GetNormalSkillAssetName(int index, bool rightDir) => nowEquip.Alive()?.GetNormalSkillAssetName(index, rightDir);

    static bool IsDone(QorAvatarRequest? request) => request.Alive()?.CheckLoading() ?? true;

    static void Discard(ref QorAvatarRequest? request)
    {
        Destroy(request.Alive()?.Object);
        request = null;
    }

    QorAvatarRequest MakeRequest()
    {
        var request = Object.Child("AvatarRequest").Add<QorAvatarRequest>();
        request.parentAvatar = this;
        return request;
    }

    void UpdateLoading()
    {
        if (loadingEquip == null && nextEquip != null)
        {
            (loadingEquip, nextEquip) = (nextEquip, null);
            loadingEquip.StartLoading();
        }
        if (loadingEquip == null || !Object.Active || !loadingEquip.CheckLoading())
            return;
        var loaded = loadingEquip;
        loadingEquip = null;
        changeAvatar(loaded);
    }

    void changeAvatar(QorAvatarRequest equip)
    {
        // A figure in its old clothes is better than none. One that never had any still counts as complete, or its unit would be waited for.
        if (!equip.ChangeEquip(nowEquip.Alive()))
        {
            Log.Warn($"{Name} has no body {equip.GetBodyAssetName()}");
            if (nowEquip != null)
            {
                Destroy(equip.Object);
                return;
            }
        }

        Discard(ref nowEquip);
        nowEquip = equip;
        // The old set lives to the end of the frame, and so does its face.
        myFace = GetFaceSkinEquip();
        if (currentLooks != LooksType.Default)
            myFace.Alive()?.ChangeFace(equip, currentLooks);

        updateEdgeSize = true;
        if (renderLayer > 0)
            SetRendererLayer(renderLayer);
        if (colliderLayer > 0)
            SetColliderLayer(colliderLayer);
        InitShader();
        UpdateModelColor();
        ChangeCostume(null);
        StartBlink();
        GetBattleController()?.NotifyChangeEquip();
    }
}
