namespace Vantoria.Game.Battle.Hud.Chat;

/// <summary>A speech balloon beside a unit, or a line at the lower edge of the screen.</summary>
public partial class QorBattleChatGUI : Component
{
    /// <summary>Distance of the emotion mark from the corner of the box.</summary>
    const float Inset = 10;

    /// <summary>So far beyond the edge of the screen a part of the speaker is still seen.</summary>
    const float SpeakerHalf = 50;

    public SlicedSprite? m_DialogBoxSprite;
    public Sprite? m_BalloonEmotionSprite, m_PointSprite;
    public Label? m_TextLabel;

    /// <summary>Sprite names by the kind of the box, and by the emotion; empty for none.</summary>
    public string[] m_DialogBoxSpriteNames = [], m_BalloonEmotionSpriteNames = [];

    /// <summary>Around the text.</summary>
    public Vector2 m_BalloonDialogBoxSpriteBlankSize, m_SubtitleDialogBoxSpriteBlankSize;

    /// <summary>Distance of a subtitle from the lower edge of the screen.</summary>
    public float m_SubtitleDialogBoxSpriteOffsetLocalPositionY;

    /// <summary>Share of the screen's width that the box of such a line takes.</summary>
    public float m_SubtitleDialogBoxSpriteLocalScaleRateX = 1;

    /// <summary>Lines for which that box is high enough; 0 fits it to the text.</summary>
    public int m_SubtitleDialogBoxSpriteLineHeight;

    QorBattleChatGUIData data = new();
    Vector3 offset;

    /// <summary>Half of the box, in units of the balloon.</summary>
    Vector2 half;

    /// <summary>The speaker stands outside of the picture: its words would be cut off.</summary>
    bool isOutside;

    public float ZOffset { get; private set; }

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    static float ScreenHeight => QorSceneManager.Instance.Alive()?.uiRoot.Alive()?.ManualHeight ?? 614;

    static float ScreenWidth => (float)Screen.Width / Screen.Height * ScreenHeight;

    /// <summary>Half of what the box takes on the screen, together with the mark at its corner.</summary>
    internal Vector2 Size => new Vector2(half.X + (data.m_BalloonEmotionType == QorBalloonEmotionTypes.None ? 0
        : m_BalloonEmotionOriginalLocalScale.X / 2), half.Y) * Transform.LocalScale.Y;

    /// <summary>Balloons are hidden while the battle's camera is off or does not see the speaker; subtitles stay.</summary>
    internal bool IsSeen => !IsBalloon || !isOutside && Battle?.battleCameraScr.Alive()?.nowCamera.Alive() is not { Enabled: false };

    bool IsBalloon => data.m_DialogBoxType is QorDialogBoxTypes.Balloon or QorDialogBoxTypes.BalloonNoPoint;

    public void Initialize(Transform parent, QorBattleChatGUIData battleChatGUIData, float zOffset)
    {
        (data, ZOffset, offset) = (battleChatGUIData, zOffset, battleChatGUIData.GetBalloonEmotionOffsetPositionByDirection());
        Transform.SetParent(parent, keepWorld: false);
        Transform.LocalScale = Vector3.One;
        Write();
        Transform.LocalPosition = new(0, m_SubtitleDialogBoxSpriteOffsetLocalPositionY + half.Y - ScreenHeight / 2, zOffset);
        Follow();
        UpdateGUIEnable();
        ShowEmotion();
        QorObjectPoolManager.Instance.Alive()?.Despawn(Object, data.m_DespawnTime);
    }

    /// <summary>Id of the speaking unit; 0 for none.</summary>
    public int GetOwnerId() => data.m_battleController.Alive()?.GetID() ?? 0;

    public void DespawnChatGUI() => QorObjectPoolManager.Instance.Alive()?.Despawn(Object, 0);

    protected override void FrameStep()
    {
        if (data.m_IsTraceTarget)
            Follow();
        UpdateGUIEnable();
    }

    /// <summary>Smaller the farther the battle's camera is away.</summary>
    internal static float ScaleOf(float reduce, float size, float min, float max) =>
        reduce <= 0 ? 1 : 1 - reduce * Math.Clamp(Math.Max(size - min, 0) / Math.Max(max - min, 1), 0, 1);

    /// <summary>Beside the edge a balloon moves inwards until all of it can be read.</summary>
    internal static float Readable(float x, float half, float edge)
    {
        var most = Math.Max(edge - half, 0);
        return Math.Clamp(x, -most, most);
    }

    void Write()
    {
        var box = m_DialogBoxSpriteNames.ElementAtOrDefault((int)data.m_DialogBoxType) ?? "";
        half = Vector2.Zero;
        if (m_TextLabel.Alive() is { } label)
        {
            label.Transform.LocalScale = new(data.m_TextSize, 1);
            label.Text = string.Join('\n', data.m_TextIds.Select(QorDataTableManager.Instance.GetText)).Put("%s", SpeakerName());
            half = (IsBalloon ? label.RelativeSize * data.m_TextSize + m_BalloonDialogBoxSpriteBlankSize
                : SubtitleSize(label.RelativeSize * data.m_TextSize)) / 2;
        }
        if (m_DialogBoxSprite.Alive() is not { } sprite)
            return;
        sprite.Object.SetActive(box != "");
        sprite.SpriteName = box;
        sprite.Transform.LocalScale = new(half * 2, 1);
    }

    /// <summary>A friend's unit speaks for the friend, and a pet for its owner.</summary>
    string SpeakerName() => data.m_battleController.Alive() switch
    {
        QorPlayerBattleController2 unit when unit.IsFriend() => unit.charaName,
        QorPetBattleController pet when pet.GetParentBattleController() is { } owner => owner.charaName,
        _ => QorUserStatusManager.Instance.CharaInfo?.charaName ?? "",
    };

    /// <summary>Size of a subtitle: as wide as the screen, with the same height for short lines.</summary>
    Vector2 SubtitleSize(Vector2 text)
    {
        if (m_SubtitleDialogBoxSpriteLineHeight > 0)
            text.Y = data.m_TextSize.Y * m_SubtitleDialogBoxSpriteLineHeight;
        return new((ScreenWidth + m_SubtitleDialogBoxSpriteBlankSize.X) * m_SubtitleDialogBoxSpriteLocalScaleRateX,
            text.Y + m_SubtitleDialogBoxSpriteBlankSize.Y);
    }

    void UpdateGUIEnable()
    {
        var isSeen = IsSeen;
        foreach (var part in (ReadOnlySpan<Widget?>)[m_DialogBoxSprite, m_TextLabel, m_PointSprite, m_BalloonEmotionSprite])
            part.Alive()?.Enabled = isSeen;
    }

    void Follow()
    {
        if (!IsBalloon || Battle is not { } battle || data.m_Target.Alive() is not { } target)
        {
            isOutside = false;
            m_PointSprite.Alive()?.Object.SetActive(false);
            return;
        }
        if (battle.battleCameraScr.Alive() is { } camera)
        {
            var scale = ScaleOf(data.m_MaxReduceScaleSize, camera.nowCameraSize, camera.cameraMinSize, camera.cameraMaxSize);
            Transform.LocalScale = new(scale, scale, 1);
        }
        Transform.Position = battle.BattlePointToUIPoint(target.Position);
        var speaker = Transform.LocalPosition;
        isOutside = Math.Abs(speaker.X) > ScreenWidth / 2 + SpeakerHalf;
        Transform.Position = battle.BattlePointToUIPoint(target.Position + offset);
        var place = Transform.LocalPosition;
        // Words of somebody high up would lie over the gauges at the upper edge, or beyond it; on the left over the plate of whoever is next.
        var gauges = battle.battleHpManagerGUI.Alive() is not { } bars ? 0 : QorSceneManager.IsUpright ? bars.topV
            : speaker.X < 0 ? bars.topH + bars.plateH : bars.topH;
        var highest = ScreenHeight / 2 - gauges - Size.Y;
        if (place.Y > highest)
        {
            // Below the gauges they would lie over the speaker, so they give way to the side on which there is more room.
            var side = new Vector3(0, 0, data.m_battleController.Alive()?.GetTargetRadius() ?? 1);
            Transform.Position = battle.BattlePointToUIPoint(target.Position + side);
            var away = Math.Abs(Transform.LocalPosition.X - speaker.X) + Size.X;
            var beside = speaker.X + (IsRightFree(speaker.X, away + Size.X) ? away : -away);
            place = new(Maths.Lerp(place.X, beside, (place.Y - highest) / Size.Y), highest, 0);
        }
        place.X = Readable(place.X, Size.X, ScreenWidth / 2);
        if (battle.battleChatManager.Alive() is { } all)
            place = all.ClearOfOthers(this, place, ScreenWidth / 2, highest);
        Transform.LocalPosition = place with { Z = ZOffset };
        PlaceTail(Transform.ToLocal(battle.BattlePointToUIPoint(target.Position)));
    }

    /// <summary>There is more room on the right. A pet's words keep off its owner, who stands beside it, wherever they have room enough.</summary>
    bool IsRightFree(float x, float needed)
    {
        var isRight = x <= 0;
        if (data.m_battleController.Alive() is not QorPetBattleController { masterBattleController: { } owner } pet)
            return isRight;
        var isOwnerLeft = owner.Transform.Position.Z < pet.Transform.Position.Z;
        return (isOwnerLeft ? x : -x) + needed <= ScreenWidth / 2 ? isOwnerLeft : isRight;
    }

    /// <summary>Places the tail where the line from the box's middle to the speaker leaves the box.</summary>
    void PlaceTail(Vector3 speaker)
    {
        if (m_PointSprite.Alive() is not { } tail)
            return;
        var way = Math.Min(half.X / Math.Max(Math.Abs(speaker.X), 0.01f), half.Y / Math.Max(Math.Abs(speaker.Y), 0.01f));
        tail.Object.SetActive(data.m_DialogBoxType == QorDialogBoxTypes.Balloon && way < 1);
        tail.Transform.LocalPosition = new(speaker.X * way, speaker.Y * way, tail.Transform.LocalPosition.Z);
        tail.Transform.LocalRotation = Maths.AngleAxis(speaker.Y > 0 ? 180 : 0, Vector3.UnitZ);
    }
}
