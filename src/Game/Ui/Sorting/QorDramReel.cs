namespace Vantoria.Game.Ui.Sorting;

/// <summary>The pop-up in which the player dials a number of up to two digits.</summary>
public class QorDramReel : Component
{
    const int Largest = 99, HighestDigit = 9;

    const int TitleText = 2095990;

    public PositionTween DramReelTweeen;

    /// <summary>Tells the largest number that can be had.</summary>
    public Label? Title;

    /// <summary>The most significant digit first.</summary>
    public QorReelObject[] ReelScr = [];

    /// <summary>The window over which it opens; told when it closes.</summary>
    public SceneObject? MaterialSet;

    /// <summary>Whether the reel is open.</summary>
    internal bool DrawDramReel;

    SceneObject? Parent;
    string functionName = "";
    int MaxNum, val, startval;

    /// <param name="iszero">Begins at 0 instead of the number that stands now.</param>
    /// <param name="function">The target hears it when the player has chosen or given up; <see cref="GetVal"/> tells the number.</param>
    public void SetDramReel(int num, int drawnum, bool iszero, SceneObject? target, string function)
    {
        (MaxNum, startval, Parent, functionName) = (Math.Min(num, Largest), drawnum, target, function);
        Title.Alive()?.Text = Tables.GetText(TitleText).Replace("%d", $"{MaxNum}");
        var shown = iszero ? 0 : Math.Clamp(drawnum, 0, Largest);
        ReelScr[0].SetReel(shown / 10, MaxNum / 10);
        ReelScr[1].SetReel(shown % 10, HighestDigit);
        DrawDramReel = true;
        DramReelTweeen.Play();
    }

    public int GetVal() => val;

    public void TapOKButton()
    {
        var dialled = 0;
        foreach (var reel in ReelScr)
            dialled = dialled * 10 + reel.GetNowIndex();
        Close(Math.Min(dialled, MaxNum));
    }

    public void TapCancelButton() => Close(startval);

    public void Send(SceneObject? target, string function)
    {
        if (target.Alive() != null && function != "")
            target!.Send(function, Object);
    }

    void ReleaseReel()
    {
        DrawDramReel = false;
        MaterialSet.Alive()?.Send("CloseDramReelDialog");
    }

    protected override void CreationStep() => DramReelTweeen.Enabled = false;

    void Close(int chosen)
    {
        // A second tap while it slides out must not report twice.
        if (!DrawDramReel)
            return;
        val = chosen;
        ReleaseReel();
        Send(Parent, functionName);
        DramReelTweeen.Play(false);
    }
}
