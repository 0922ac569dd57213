namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>A page with one option: of its two buttons the one is seen that tells how it stands, and a tap turns it round.</summary>
public abstract class OptionSwitchPage : QorOtherBase
{
    public SceneObject GObjectButtonOff, GObjectButtonOn;
    public BoxCollider ColliderButtonOff, ColliderButtonOn;

    public abstract bool GetFlag();

    public abstract void SetFlag(bool flag);

    public override void ProcessStart() => setButton(GetFlag());

    public void TapButtonOff() => setButton(true);

    public void TapButtonOn() => setButton(false);

    public virtual void setButton(bool flg)
    {
        ShowButton(flg);
        SetFlag(flg);
    }

    protected void ShowButton(bool flg)
    {
        ColliderButtonOff.Enabled = !flg;
        ColliderButtonOn.Enabled = flg;
        GObjectButtonOff.SetActiveTree(!flg);
        GObjectButtonOn.SetActiveTree(flg);
    }

    protected static int Number(bool flag) => flag ? 1 : 0;
}
