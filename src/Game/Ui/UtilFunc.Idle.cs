namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public static partial class UtilFunc
{
    /// <summary>Places a help button below the node of the record and hands it out in the record.</summary>
    public static HelpButtonParam InstantiateHelpButton(HelpButtonParam param)
    {
        if (param?.help_button_template == null || param.help_button_parent_trans == null)
            return param!;

        var button = Objects.Instantiate(param.help_button_template, param.help_button_parent_trans);
        button.Transform.AttachTo(param.help_button_parent_trans);
        button.Transform.LocalScale = Vector3.One;
        param.out_help_button_object = button;
        if (button.Get<QorHelpButton>() is { } help)
        {
            param.out_qor_help_button = help;
            help.HelpID = param.helpid;
            help.tcb = param.tcb ?? help.tcb;
            help.ccb = param.ccb ?? help.ccb;
        }
        // The new button is switched on and off with the others.
        param.qor_util_collider.Alive()?.UpdateColliderList();
        return param;
    }

    /// <summary>Sets the layer of an object and all below it.</summary>
    public static void ChangeLayer(SceneObject o, int layer) => o.SetLayerTree(layer);
}
