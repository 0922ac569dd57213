using System.Collections;

namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>
/// Turns the pages of a tutorial. The screen that contains the viewer selects the tutorial.
/// For template authors; no template uses it yet.
/// </summary>
public class QorTutorialsBase : Component
{
    /// <summary>Minimum seconds for which a new page stays.</summary>
    const float PageTime = 0.5f;

    public Label Title, Text;
    public Renderer ImageMaterial;
    public BoxCollider TapArea;
    public ScaleTween tScale;

    /// <summary>Pages that were shown, and how many there are.</summary>
    int NowIndex, MaxIndex;

    /// <summary>"title" and "text" are texts, of which each page has the next; "image" is the beginning of its pictures' names.</summary>
    JsonTable? Data;

    TutorialCallBack? tcb;

    /// <summary>The page may be turned.</summary>
    bool TapOK;

    public void UpdateTutorials()
    {
        if (Data == null)
        {
            QorPopUpManager.Instance.CloseHelp();
            return;
        }
        Title.Text = Tables.GetText(Data.Int("title"));
        Text.Text = Tables.GetText(Data.Int("text") + NowIndex);
        StartRoutine(ShowPicture($"{Data.Text("image")}-{NowIndex + 1}"));
    }

    void NextTutorials()
    {
        if (!TapOK)
            return;
        TapOK = false;
        if (NowIndex == MaxIndex)
            CloseTutorials();
        else
            UpdateTutorials();
    }

    public void CloseTutorials()
    {
        TapArea.Enabled = true;
        QorPopUpManager.Instance.CloseHelp();
        tScale.Play(forward: false);
        tcb?.Invoke();
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += NextTutorials;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= NextTutorials;

    IEnumerator ShowPicture(string name)
    {
        var patches = QorPatchManager.Instance;
        yield return patches.WaitLoadAssetBundleObject(Object, name, false);
        if (patches.GetAssetBundleObject(Object, name) is Texture picture)
            ImageMaterial.Material!.MainTexture = picture;
        NowIndex++;
        yield return Wait.Seconds(PageTime);
        TapOK = true;
    }
}
