namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>On guests, whose weapons are parts of their dress: the one that is made for them is seen in place of the usual one while they hold it.</summary>
public class OwnThingComponent : QorCharacterComponentBase
{
    public OwnThing thing = new();

    public class OwnThing : UnitPart
    {
        /// <summary>Their places in the dress, after the body.</summary>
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
