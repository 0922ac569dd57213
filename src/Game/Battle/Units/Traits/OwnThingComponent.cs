namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>
/// For guests whose weapons are parts of their dress: shows the weapon that is made for them instead of the usual one while they hold it.
/// </summary>
public class OwnThingComponent : QorCharacterComponentBase
{
    public OwnThing thing = new();

    public class OwnThing : UnitPart
    {
        /// <summary>Indices of the weapons' renderers in the dress; the body is the first.</summary>
        const int Own = 1, Usual = 2;

        protected override void CreationStep() => Unit.changeEquipEvent.Add(_ => Show());

        internal override void ModeChanged(CharaMode oldMode) => Show();

        internal override void BeginAgain() => Show();

        void Show()
        {
            if (Unit is not QorPlayerBattleController2 unit || unit.GetAvatar()?.GetNowEquip() is not { } dress)
                return;
            var isOwn = unit.IsEquippingSpecialWeapon();
            dress.SetActiveEquipSkinRenderers(Own, isOwn);
            dress.SetActiveEquipSkinRenderers(Usual, !isOwn);
        }
    }
}
