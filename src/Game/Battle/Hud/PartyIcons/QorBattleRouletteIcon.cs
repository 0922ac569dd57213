using System.Collections;

namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>A character's face on the roulette, with signs for its attribute, hit points and state.</summary>
public partial class QorBattleRouletteIcon : Component
{
    public Sprite? iconSprite;

    /// <summary>Frames of the player's own character, and of a friend's.</summary>
    public SceneObject? ownFrame, friendFrame;

    public Sprite? iconAttribute;

    /// <summary>The three attributes; light and dark.</summary>
    public Atlas? atlas01, atlas02;

    public Label? iconLabel, percentLabel;

    /// <summary>Between these a face changes while its character has hardly any hit points left.</summary>
    public Color baseColor = Color.White, dyingColor = Color.White;

    /// <summary>Seconds from one to the other.</summary>
    public float dyingColorSpeed = 1;

    public SceneObject? shotWaitingObject;
    public Label? labelShotWaitCount;

    /// <summary>0 for none.</summary>
    internal int level;

    internal int IconID;
    internal bool NPCFlag;

    int bonusNum, nowIconID;
    QorBattleController2? targetBC;

    Routine? percentLabelFlashing;
    bool dyingRunning, dyingStop;

    static int QuestionIconNo => 1;

    protected override void DisableStep()
    {
        targetBC.Alive()?.changeBuffEvent.Remove(UpdateShotWait);
        // Routines end with the object's activity, and the next blink must be able to start.
        dyingRunning = false;
    }

    /// <summary>A unit of the battle.</summary>
    public void SetUp(QorBattleController2 unit)
    {
        var (job, type) = (unit.GetJob(), unit.GetPlayerType());
        NPCFlag = type == 0 ? unit.IsNpc() : LooksLikeMember(job);
        ShowFace(job, NPCFlag);
        SetIconFrame(type);
        SetLevel(unit.level);
        SetDying(unit.CheckDying());
        if (QorBattleManager.HasAttributes)
            SetAttribute((int)unit.attributeType, unit.GetAtkNewAttribute());
        else
            SetAttribute(0, 0);
        targetBC.Alive()?.changeBuffEvent.Remove(UpdateShotWait);
        unit.changeBuffEvent.Add(UpdateShotWait);
        UpdateShotWait(unit);
        (targetBC, IconID) = (unit, job);
    }

    /// <summary>Shows the job's icon, with the element that a member's weapon gives it.</summary>
    internal void ShowFace(int job, bool isNpc)
    {
        if (isNpc && QorUserStatusManager.Instance.Alive()?.GetNPCWeaponInfo(job) is { } weapon
            && Rules.CanEquipElementWeapons(job, weapon.Weapon, out var attribute))
        {
            SetIconElementJob(job, attribute);
        }
        else
        {
            SetIconJob(job, isNpc);
        }
    }

    /// <summary>True for jobs that look the same as members and as players' characters.</summary>
    internal static bool LooksLikeMember(int job) => QorDataTableManager.Instance.Alive() is { } tables
        && (tables.IsCollaborationCharacterByNpcEquipItemCategories(job) || tables.IsMusuMemberJobIDCheck(job));

    public void SetIconJob(int jobId, bool isNpc) => SetTexture(QorCharaIconList.Instance.Alive()?.GetIconTexture(jobId, !isNpc));

    public void SetIconElementJob(int jobId, int attribute) =>
        SetTexture(QorCharaIconList.Instance.Alive()?.GetIconElementTexture(jobId, true, attribute));

    public void SetIconQuestion()
    {
        SetTexture(QorCharaIconList.Instance.Alive()?.GetQuestionIcon());
        nowIconID = QuestionIconNo;
    }

    /// <summary>Sets the icon by its name in <see cref="QorCharaIconList"/>.</summary>
    public void SetTexture(string? name)
    {
        if (name != null && iconSprite != null)
            QorCharaIconList.Instance.Alive()?.Show(iconSprite, name);
    }

    /// <param name="playerType">1 for the player's own character, 2 for a friend's.</param>
    public void SetIconFrame(int playerType)
    {
        ownFrame.Alive()?.SetActive(playerType == 1);
        friendFrame.Alive()?.SetActive(playerType == 2);
    }

    public void SetLevel(int lv)
    {
        level = lv;
        iconLabel.Alive()?.Text = lv.ToString();
    }

    public void SetDrawLevel(bool state) => iconLabel.Alive()?.Enabled = state;

    public void SetAttribute(int attr, int nAttr)
    {
        var shown = attr is >= 1 and <= 4 ? attr : attr == 0 && nAttr is (int)NewAttributeType.Hikari or (int)NewAttributeType.Yami ? nAttr : -1;
        ShowAttribute(shown, "zicon_");
    }

    /// <summary>Below 0 for none.</summary>
    public void SetAttribute(int attr) => ShowAttribute(attr, "zicon_m_");

    void SetShotWaitState(QorBuff2? buff)
    {
        SetShotWaitState(buff != null);
        if (buff != null)
            labelShotWaitCount.Alive()?.Text = buff.restTurn.ToString();
    }

    void SetShotWaitState(bool state) => shotWaitingObject.Alive()?.SetActive(state);

    /// <summary>The face blinks until it is told to stop, and ends the blink in its own colour.</summary>
    public void SetDying(bool on)
    {
        dyingStop = !on;
        if (on && !dyingRunning && Running)
            StartRoutine(Blink());
    }

    public void SetPercentLabel(int num, Color color)
    {
        if (percentLabel == null)
            return;
        if (num == 0)
        {
            HidePercentLabel();
            return;
        }
        bonusNum = num;
        percentLabel.Text = num > 0 ? $"+{num}%" : $"{num}%";
        percentLabel.Color = color;
        RestartPercentLabelFlashing();
    }

    public void HidePercentLabel()
    {
        bonusNum = 0;
        RestartPercentLabelFlashing();
    }

    public void RestartPercentLabelFlashing()
    {
        StopRoutine(percentLabelFlashing);
        percentLabelFlashing = null;
        if (percentLabel == null)
            return;
        percentLabel.Enabled = bonusNum != 0;
        if (bonusNum != 0)
            percentLabelFlashing = StartRoutine(FlashPercent());
    }

    public void SeticonRenderer(bool state) => iconSprite.Alive()?.Object.SetActive(state);

    public QorBattleController2? GetTargetBC() => targetBC.Alive();

    void UpdateShotWait(QorBattleController2 unit) => SetShotWaitState(unit.GetBuff(BuffType.ForbidShot));

    void ShowAttribute(int attribute, string prefix)
    {
        if (iconAttribute == null)
            return;
        iconAttribute.Enabled = attribute >= 0;
        if (attribute < 0)
            return;
        var isNew = attribute > QorGenericFunction.FirstNewAttribute;
        if ((isNew && atlas02 != null ? atlas02 : atlas01).Alive() is { } atlas)
            iconAttribute.Atlas = atlas;
        iconAttribute.SpriteName = isNew ? $"{prefix}{attribute}" : $"{prefix}0{attribute}";
    }

    IEnumerator Blink()
    {
        dyingRunning = true;
        var (time, round) = (0f, 2 * dyingColorSpeed);
        while (iconSprite != null)
        {
            time += Time.Frame;
            if (time >= round)
            {
                if (dyingStop || round <= 0)
                    break;
                time %= round;
            }
            var way = time / dyingColorSpeed;
            iconSprite.Color = Maths.Lerp(baseColor, dyingColor, way < 1 ? way : 2 - way);
            yield return null;
        }
        iconSprite.Alive()?.Color = baseColor;
        dyingRunning = false;
    }

    IEnumerator FlashPercent()
    {
        while (percentLabel != null)
        {
            yield return Wait.Seconds(1);
            percentLabel.Enabled = !percentLabel.Enabled;
        }
    }
}
