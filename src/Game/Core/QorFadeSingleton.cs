using System.Collections;

namespace Vantoria.Game.Core;

/// <summary>Covers the screen while it changes: black, white, or with a picture and a tip.</summary>
public partial class QorFadeSingleton : Component
{
    public UiRoot fadeUIRoot;
    public SceneObject FadeMask;
    public Texture blackTexture, whiteTexture;
    public Transform fadePolygonTransform;
    public SceneObject fadeMainObject, fadeLeftObject, fadeRightObject, fadeTopObject, fadeBottomObject, fadeCollisionObject;
    public Renderer fadeRenderer;
    public Renderer[] fadeBlackRenderers = [];
    public Tweener[] textColorTweens = [];
    public SceneObject mainPanelObject;
    public Label titleLabel, messageLabel;
    public Sprite logoSprite;
    public Vector3 titlePosH, titlePosV, messagePosH, messagePosV, logoPosH, logoPosV;

    /// <summary>The tips known before the server has sent any.</summary>
    public TextAsset tableText;

    /// <summary>A fade runs or waits for its picture.</summary>
    [NotStored]
    public bool isFade;

    static QorFadeSingleton? instance;

    public static QorFadeSingleton Instance => Objects.Only(ref instance);

    /// <summary>A cover with a tip is up: the loading circle and the download count belong to it.</summary>
    public bool TipsDrawFlag { get; set; }

    public void BlackOut(float time) => throw new NotImplementedException();

    public void WhiteOut(float time) => throw new NotImplementedException();

    public IEnumerator WaitBlackOut(float time) => throw new NotImplementedException();

    public IEnumerator WaitWhiteOut(float time) => throw new NotImplementedException();

    public void TipsOut(float time) => throw new NotImplementedException();

    /// <summary>Ends with the complete cover when <paramref name="waitEnd"/>, else as soon as the fade has begun.</summary>
    public IEnumerator WaitTipsOut(float time, bool waitEnd) => throw new NotImplementedException();

    public void FadeIn(float time) => throw new NotImplementedException();

    public IEnumerator WaitFadeEnd() => throw new NotImplementedException();

    /// <summary>The screen is fully covered and stays so.</summary>
    public bool CheckFadeOut() => throw new NotImplementedException();

    public IEnumerator LoadTipsTable(bool isForce) => throw new NotImplementedException();

    /// <summary>Notes which tips the server has now.</summary>
    public void SetChachedTime(JsonTable ht) => throw new NotImplementedException();

    public void UpdateTipsTable(string? tableTxt) => throw new NotImplementedException();

    public void UpdateTipsTable(JsonList? aList) => throw new NotImplementedException();

    public void LoadTipsText() => throw new NotImplementedException();

    public JsonTable? GetTipsTable() => throw new NotImplementedException();

    public void FinReqTips(ErrorCode eCode) => throw new NotImplementedException();

    public bool isCurrent() => throw new NotImplementedException();

    /// <summary>Frees what the screen before has left behind.</summary>
    public IEnumerator startCleanup() => throw new NotImplementedException();
}
