namespace Vantoria.Game.Ui.Frame;

/// <summary>Switches all buttons of a dialog off and on together.</summary>
public partial class QorUtilCollider : Component
{
    /// <summary>Root below which buttons are searched.</summary>
    public SceneObject? FindRootObject;

    public BoxCollider[] boxColliderList = [];

    /// <summary>Whether all buttons start disabled.</summary>
    public bool awakeAllColiderOff;

    /// <summary>Beginnings of object names that are left out.</summary>
    public string[] NGErrorColliderName = [];

    internal bool[] boxColliderListState = [];

    protected override void CreationStep()
    {
        if (awakeAllColiderOff)
            SetAllEnabled(false);
    }

    public BoxCollider? GetCollider(int index) =>
        index >= 0 && index < boxColliderList.Length ? boxColliderList[index].Alive() : null;

    /// <summary>Enables or disables a button; true if that changed its state.</summary>
    public bool SetEnabled(int index, bool sw)
    {
        if (GetCollider(index) is not { } collider || collider.Enabled == sw)
            return false;
        collider.Enabled = sw;
        return true;
    }

    public void SetAllEnabled(bool sw)
    {
        for (var i = 0; i < boxColliderList.Length; i++)
            SetEnabled(i, sw);
    }

    /// <summary>Searches the buttons anew; without any the list stays.</summary>
    public void UpdateColliderList()
    {
        if (FindRootObject == null)
            return;
        var found = FindRootObject.GetAllBelow<BoxCollider>();
        if (found.Length > 0)
            boxColliderList = Array.FindAll(found, collider => !IsLeftOut(collider.Name));
    }

    public void Log(string log) { }

    bool IsLeftOut(string name) =>
        Array.Exists(NGErrorColliderName, start => !string.IsNullOrEmpty(start) && name.StartsWith(start, StringComparison.OrdinalIgnoreCase));
}
