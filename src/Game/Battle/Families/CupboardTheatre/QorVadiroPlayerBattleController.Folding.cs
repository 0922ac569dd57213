using System.Collections;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

// The box into which it folds, and how it gets out.
public partial class QorVadiroPlayerBattleController
{
    const string IDLE_NORMAL = "idle", IDLE_SOUL_GEM = "idle2";

    /// <summary>The motion from which it is thrown; it would be seen through while the unit unfolds.</summary>
    const string JumpClip = "jump", JumpClipCopy = "jump - Queued Clone";

    /// <summary>Seconds in which body and box may be seen at once.</summary>
    const float UnfoldingTime = 0.25f;

    const float IdleBlend = 0.3f;

    public bool enableSoulGem = true;

    /// <summary>Stays folded while it stands by.</summary>
    public bool standbySoulGem;

    /// <summary>Places of the three skins in its dress.</summary>
    public int indexBody, indexSoulGem = 1, indexWeapon = 2;

    /// <summary>Played when it unfolds.</summary>
    public string changeFromGemSkillName = "";
    public bool useChangeFromGemSkill = true;

    /// <summary>Played when the box is struck.</summary>
    public string soulGemDamageSkillName = "";

    /// <summary>Seconds until the body is shown, after a hit, a tap, and in the line.</summary>
    public float gemTransformHitDelayTime = 0.21f, gemTransformTapDelayTime, gemTransformStandbyDelayTime = 0.1f;

    public List<QorVadiroSkillPreviewData> vadiroSkillPreviewDatas = [];

    [Passing]
    internal bool isSoulGem;
    internal Renderer? meshBody, meshSoulGem;

    /// <summary>False from a reset until the unit is folded or unfolded again.</summary>
    bool isSoulGemInit;

    bool meshLoaded;
    [Passing]
    bool isArmed;
    float changeSoulGemInvalidTime;
    Renderer? meshWeapon;

    public bool IsSoulGem => isSoulGem;

    /// <summary>Folds or unfolds the unit; the last call counts.</summary>
    public void TransformSoulGem(bool isGem)
    {
        if (!enableSoulGem)
            return;
        if (!isGem)
            standbySoulGem = false;
        if (isSoulGemInit && isSoulGem == isGem)
            return;
        StopRoutine(nameof(TransformSoulGemUpdate));
        StartRoutine(nameof(TransformSoulGemUpdate), TransformSoulGemUpdate(isGem));
    }

    IEnumerator TransformSoulGemUpdate(bool isGem)
    {
        yield return waitHitStop();
        if (isSoulGemInit && isSoulGem == isGem)
            yield break;
        (isSoulGem, isSoulGemInit) = (isGem, true);
        if (isGem)
        {
            ShowFolded();
            yield break;
        }

        if (GetAvatar() is { } avatar)
        {
            avatar.SetSkillAnimation(IDLE_NORMAL, WrapMode.Default, IdleBlend, false);
            avatar.SetBaseAnimation(IDLE_NORMAL);
        }
        if (useChangeFromGemSkill)
            goSkill(changeFromGemSkillName, false, false);
        // A tap shows the body at once; the box goes when it is open.
        if (nowMode == CharaMode.TapSkill)
            ChangeBodyToGem(false, true);
        changeSoulGemInvalidTime = UnfoldingTime;
        yield return waitTime(nowMode switch
        {
            CharaMode.TapSkill => gemTransformTapDelayTime,
            CharaMode.HitSkill => gemTransformHitDelayTime,
            _ => gemTransformStandbyDelayTime,
        });
        yield return waitHitStop();
        ChangeBodyToGem(false, false);
    }

    /// <param name="bodyOnly">The box stays as it is.</param>
    public virtual void ChangeBodyToGem(bool isGem, bool bodyOnly)
    {
        if (!bodyOnly)
            Show(meshSoulGem, isGem);
        Show(meshBody, !isGem);
    }

    public virtual void SetWeapon(bool enable)
    {
        isArmed = enable;
        Show(meshWeapon, enable);
    }

    /// <summary>False until the model has a dress.</summary>
    public virtual bool SetMyMeshs()
    {
        // The list of clothes is there before their renderers are.
        if (GetAvatar()?.GetNowEquip() is not { equipSkinRenderers.Count: > 0 } worn)
            return false;
        (meshBody, meshSoulGem, meshWeapon) = (SkinAt(indexBody) ?? meshBody, SkinAt(indexSoulGem) ?? meshSoulGem, SkinAt(indexWeapon) ?? meshWeapon);
        meshSoulGem.Alive()?.Object.SetActive(true);
        ChangeBodyToGem(isSoulGem, false);
        SetWeapon(false);
        return true;

        Renderer? SkinAt(int index) => index >= 0 && index < worn.equipSkinRenderers.Count ? worn.equipSkinRenderers[index].Alive() : null;
    }

    public override string? getNormalDamageSkillName() => enableSoulGem && isSoulGem ? soulGemDamageSkillName : base.getNormalDamageSkillName();

    public override string? getWeakDamageSkillName() => enableSoulGem && isSoulGem ? soulGemDamageSkillName : base.getWeakDamageSkillName();

    /// <summary>A box does not run.</summary>
    public override void GoRunningSkill()
    {
        if (!enableSoulGem || IsField())
            base.GoRunningSkill();
    }

    static void Show(Renderer? skin, bool shown)
    {
        if (skin.Alive() is { } found && found.Enabled != shown)
            found.Enabled = shown;
    }

    void ShowFolded()
    {
        GetAvatar()?.SetBaseAnimation(IDLE_SOUL_GEM);
        ChangeBodyToGem(true, false);
        SetWeapon(false);
    }

    /// <summary>A hit stop halts the clips in the middle of their change: the unit would freeze half-way between two poses.</summary>
    void HoldIdle()
    {
        foreach (var state in GetAvatar()?.GetAnimation()?.States ?? [])
        {
            if (state.Name is IDLE_NORMAL or IDLE_SOUL_GEM)
                state.Speed = 1;
            else if (state.Name is JumpClip or JumpClipCopy)
                state.Weight = 0;
        }
    }
}
