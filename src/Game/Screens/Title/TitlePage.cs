using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>A page that slides in over the title, with a dimmed screen behind it.</summary>
public abstract class TitlePage : Component
{
    /// <summary>Seconds for which a page slides.</summary>
    protected const float SlideTime = 0.31f;

    const float MaskTime = 0.3f, MaskAlpha = 0.5f;

    public QorTitleScene TitleScene;
    public PositionTween? pTween, BackButtonTween;
    public QorMaskAnimation? ma;

    internal bool WaitTween;

    /// <summary>The server is asked: the page can't be left.</summary>
    internal bool isNetworking;

    /// <summary>The last request went well.</summary>
    protected bool hasAnswer;

    protected static QorPopUpManager PopUps => QorPopUpManager.Instance;

    protected static QorNetWorkAPI Server => QorNetWorkVariable.Instance;

    void EndSlide() => WaitTween = false;

    protected void Slide(bool comesIn)
    {
        WaitTween = true;
        pTween.Alive()?.Play(comesIn);
        BackButtonTween.Alive()?.Play(comesIn);
        CallLater(nameof(EndSlide), SlideTime);
    }

    protected void ShowMask(bool on)
    {
        if (on)
            ma.Alive()?.StartMask(MaskTime, MaskAlpha);
        else
            ma.Alive()?.CloseMask(MaskTime);
    }

    /// <summary>The title works before its start has read any table.</summary>
    protected IEnumerator LoadTexts()
    {
        PopUps.DrawWaitCircleNonText(true);
        Tables.LoadAllTable();
        yield return Tables.WaitAllLoading();
        PopUps.DrawWaitCircleNonText(false);
        UpdateTexts(Object);
    }

    /// <summary>The player has already been told of a failure; <see cref="hasAnswer"/> says whether there was one.</summary>
    protected IEnumerator AskServer(Action<NetWorkCallBack> request)
    {
        ErrorCode? answer = null;
        request(code => answer = code);
        while (answer == null)
            yield return null;
        hasAnswer = answer == ErrorCode.s_OK;
    }

    protected static void UpdateTexts(SceneObject page)
    {
        foreach (var text in page.GetAllBelow<QorTextController>(inactive: true))
            text.UpdateText();
    }

    protected static void ShowNoConnection() => PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), 2000000003, 2000000004, null);
}
