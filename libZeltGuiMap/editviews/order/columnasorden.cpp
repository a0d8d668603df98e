/*
 * Decides which columns a list of sub-objects has, depending on their kind. GetColumnasOrden()
 * returns a title, layout hints and plain function pointers for each column; the model calls these
 * with the object of a row to get the text and the icon of a cell. The small functions and
 * templates before it turn the property getters of the catalogue into functions of that one
 * signature. They keep no state and read the object at every call, so a repaint is enough to show
 * a changed value.
 */
#include "columnasorden.h"
#include "boxes/registry/vcmapestibador.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/componentebusqueda.h"
#include "catalogue/data/variable.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/drop.h"
#include "catalogue/frames/dock.h"
#include "catalogue/frames/lanzadoraction.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/seccioninforme.h"
#include "catalogue/views/indicelocalizador.h"
#include "editviews/base/edicion.h"
#include "properties/formula/vcformuladelegate.h"
#include "vcordenfisicomodel.h"

namespace {

using Fila = VCMapObjeto const *;
using Tipo = EMITipoMapObjeto;

// --- Texts (lee is a function that reads a property of the kind) -----------------------------------------------------------

QVariant Identificador(Fila p) { return p->GetIdentificador().GetTexto(); }
QVariant Nombre(Fila p) { return p->GetNombre(); }
// The getter is a template argument, not a captured value, so that Texto<GetDescripcionTipoCampo>
// is an ordinary function whose address fits VCColumnaOrden::Texto.
template <QString (*lee)(Fila)> QVariant Texto(Fila p) { return lee(p); }
template <int (*lee)(Fila)> QVariant Numero(Fila p) { return lee(p); }
// Here auto accepts getters with different return types, as long as the result has GetTexto(), or
// ObtenerIDLegible() in the next template.
template <auto lee> QVariant Id(Fila p) { return lee(p).GetTexto(); }
template <auto lee> QVariant Legible(Fila p) { return lee(p).ObtenerIDLegible(); }
// With an X of 10 and a Y of 20 this gives "(10, 20)".
template <auto leeX, auto leeY> QVariant Par(Fila p) { return VCOrdenFisicoModel::tr("(%1, %2)").arg(leeX(p)).arg(leeY(p)); }
// The leading space, as in " (10, 20)", keeps the text off the column to its left: these columns
// are right-aligned and just as wide as their contents.
template <auto leeX, auto leeY> QVariant ParAparte(Fila p) { return QString(QLatin1Char(' ') + Par<leeX, leeY>(p).toString()); }

template <auto lee> QVariant Contenido(Fila p)
{
    // An object without a formula shows its name instead, so the cell still tells something about
    // it.
    return lee(p).IsEmpty() ? p->GetNombre() : VCFormulaDelegate::GetTextoCelda(lee(p));
}

QVariant CampoDeParte(Fila p)
{
    // A part whose field can't be found shows a question mark; without this test Identificador()
    // would dereference null.
    return GetMapCampoParte(p) ? Identificador(GetMapCampoParte(p)) : QStringLiteral("?");
}

QVariant IndiceDeComponente(Fila p)
{
    // The reference is kept in a different property for each of the two complexities, so the
    // complexity decides which getter applies. Other values leave the cell empty.
    switch (GetComplejidadIndiceComponenteBusqueda(p)) {
    case EMIComplejidadIndice::Normal: return Id<GetIndiceComponenteBusqueda>(p);
    case EMIComplejidadIndice::Complejo: return Id<GetIndiceComplejoComponenteBusqueda>(p);
    default: return QVariant();
    }
}

QVariant ControlDeConexion(Fila p)
{
    return GetIDCompuestoControlEventoConnect(p);
}

QVariant Lanzado(Fila p)
{
    // Looks the object up instead of showing the bare reference, so a launcher whose action or
    // menu is gone has an empty cell. PonLanzadores() leaves such a launcher out of the preview,
    // but its row stays in the list and can still be deleted.
    const auto siExiste = [](Tipo eTipo, VCIdentificadorRef const &id) {
        Fila pLanzado = GetEstibador()->GetObjeto(eTipo, id);
        return pLanzado ? pLanzado->GetFullID().ObtenerIDLegible() : QVariant();
    };
    switch (GetEstiloLanzadorAction(p)) {
    case EMIEstiloLanzadorAction::Accion: return siExiste(Tipo::Action, GetActionLanzadorAction(p));
    case EMIEstiloLanzadorAction::Menu: return siExiste(Tipo::Menu, GetMenuLanzadorAction(p));
    case EMIEstiloLanzadorAction::MenuEnStock: return GetDescripcionMenuEnStockLanzadorAction(p);
    case EMIEstiloLanzadorAction::Separador: return VCOrdenFisicoModel::tr("Separador");
    }
    return QVariant();
}

// --- Icons ---------------------------------------------------------------------------------------------------------------

template <typename Pon> QIcon IconoDeSenda(Pon pon)
{
    // The catalogue functions return the icon's path through a reference parameter; pon calls one
    // of them to fill szPath.
    QString szPath;
    pon(szPath);
    return FilasSelector::Icono(szPath);
}

template <Tipo eTipo> QIcon IconoFijo(Fila) { return GetIconoTipo(eTipo); }
// Tests only whether the reference is filled in, not whether the object exists. An empty reference
// gives a null icon, which data() turns into an empty QVariant.
template <Tipo eTipo, auto lee> QIcon IconoSiHay(Fila p) { return lee(p).IsEmpty() ? QIcon() : GetIconoTipo(eTipo); }

QIcon IconoDeIndice(Fila p)
{
    return IconoDeSenda([p](QString &sz) { GetMimeSourceIcosIndice(p, sz); });
}

QIcon IconoDeVariable(Fila p)
{
    return IconoDeSenda([p](QString &sz) { GetMimeSourceIcosTipoVariable(GetTipoVariable(p), sz, GetArrayVariable(p)); });
}

QIcon IconoDeControl(Fila p)
{
    return IconoDeSenda([p](QString &sz) { GetMimeSourceIcosTipoControl(GetTipoControl(p), sz); });
}

QIcon IconoDeControlInforme(Fila p)
{
    return IconoDeSenda([p](QString &sz) { GetMimeSourceIcosTipoControlInforme(GetTipoControlInforme(p), sz); });
}

QIcon IconoDeAparcado(Fila p)
{
    const Tipo eTipo = GetIdObjetoDock(p).GetTipo();
    // The reference of a dock may have no valid kind, for which no icon is looked up.
    return EsTipoMapObjeto(eTipo) ? GetIconoTipo(eTipo) : QIcon();
}

QIcon IconoDeLanzado(Fila p)
{
    // Depends on the style alone, so the icon also appears when Lanzado() finds no object.
    // Separators have none.
    switch (GetEstiloLanzadorAction(p)) {
    case EMIEstiloLanzadorAction::Accion: return GetIconoTipo(Tipo::Action);
    case EMIEstiloLanzadorAction::Menu:
    case EMIEstiloLanzadorAction::MenuEnStock: return GetIconoTipo(Tipo::Menu);
    default: return QIcon();
    }
}

}

std::vector<VCColumnaOrden> GetColumnasOrden(EMITipoMapObjeto eTipo)
{
    using C = VCColumnaOrden;
    const QStringList aszComunes = FilasSelector::Cabeceras();
    // These helpers build the usual sorts of column: the first one with identifier and icon, one
    // that fits its contents, and one for figures, which is also right-aligned. PaginaOrden reads
    // bAjustada when it shares out the width.
    const auto primera = [&aszComunes](QIcon (*icono)(Fila)) { return C {aszComunes.at(0), Identificador, icono}; };
    const auto ajustada = [](QString const &szTitulo, QVariant (*texto)(Fila)) { return C {szTitulo, texto, nullptr, {}, true}; };
    const auto cifras = [](QString const &szTitulo, QVariant (*texto)(Fila)) {
        return C {szTitulo, texto, nullptr, Qt::AlignRight, true};
    };
    // Shared by the list of variables and the default case.
    const C nombre {aszComunes.at(1), Nombre};
    switch (eTipo) {
    case Tipo::Campo:
        return {primera(FilasSelector::IconoCampo), {VCOrdenFisicoModel::tr("Tipo"), Texto<GetDescripcionTipoCampo>},
                cifras(VCOrdenFisicoModel::tr("Longitud"), Numero<GetLongitudCampo>)};
    case Tipo::Indice:
        return {primera(IconoDeIndice), {VCOrdenFisicoModel::tr("Tipo"), Texto<GetDescripcionTipoIndice>},
                cifras(VCOrdenFisicoModel::tr("Partes"), Numero<NumeroPartesIndice>)};
    case Tipo::ParteIndice:
        return {primera(IconoFijo<Tipo::ParteIndice>), {VCOrdenFisicoModel::tr("Modo"), Texto<GetDescripcionModoParteIndice>},
                {VCOrdenFisicoModel::tr("Campo"), CampoDeParte, nullptr, Qt::AlignCenter}};
    case Tipo::Variable:
        return {primera(IconoDeVariable), nombre, ajustada(VCOrdenFisicoModel::tr("Tipo"), Texto<GetDescripcionTipoVariable>)};
    case Tipo::Control:
        // The contents column isn't fitted, as a long formula would otherwise push the position
        // and the size out of sight.
        return {primera(IconoDeControl), {VCOrdenFisicoModel::tr("Contenido"), Contenido<GetContenidoControl>},
                cifras(VCOrdenFisicoModel::tr("Posición"), ParAparte<GetXControl, GetYControl>),
                cifras(VCOrdenFisicoModel::tr("Tamaño"), ParAparte<GetAnchoControl, GetAltoControl>)};
    case Tipo::SeccionInforme:
        return {primera(IconoFijo<Tipo::SeccionInforme>), {VCOrdenFisicoModel::tr("Tipo"), Texto<GetDescripcionTipoSeccionInforme>},
                ajustada(VCOrdenFisicoModel::tr("Tamaño"), Par<GetAnchoSeccionInforme, GetAltoSeccionInforme>)};
    case Tipo::ControlInforme:
        return {primera(IconoDeControlInforme), {VCOrdenFisicoModel::tr("Contenido"), Contenido<GetContenidoControlInforme>},
                cifras(VCOrdenFisicoModel::tr("Posición"), ParAparte<GetXControlInforme, GetYControlInforme>),
                cifras(VCOrdenFisicoModel::tr("Tamaño"), ParAparte<GetAnchoControlInforme, GetAltoControlInforme>)};
    case Tipo::ComponenteBusqueda:
        return {primera(IconoFijo<Tipo::ComponenteBusqueda>), {VCOrdenFisicoModel::tr("Indice"), IndiceDeComponente},
                ajustada(VCOrdenFisicoModel::tr("Modo"), Texto<GetDescripcionModoComponenteBusqueda>)};
    case Tipo::IndiceLocalizador:
        return {primera(IconoFijo<Tipo::IndiceLocalizador>), {VCOrdenFisicoModel::tr("Indice"), Id<GetIndiceIndiceLocalizador>},
                {VCOrdenFisicoModel::tr("Formulario"), Legible<GetFormularioIndiceLocalizador>}};
    case Tipo::EventoConnect:
        // The icon in the last column appears only when a handler has been set, which tells
        // connected signals from the others.
        return {primera(IconoFijo<Tipo::EventoConnect>), {VCOrdenFisicoModel::tr("Control"), ControlDeConexion},
                {VCOrdenFisicoModel::tr("Señal"), Texto<GetDescripcionSignalEventoConnect>},
                {VCOrdenFisicoModel::tr("Manejador de evento"), Id<GetIDSlotEventoConnect>,
                 IconoSiHay<Tipo::EventoSlot, GetIDSlotEventoConnect>}};
    case Tipo::LanzadorAction:
        // Launchers are listed by what they launch, so their own identifier isn't visible.
        // VCOrdenFisicoLanzadoresActionModel returns it for Qt::UserRole.
        return {C {VCOrdenFisicoModel::tr("Acción"), Lanzado, IconoDeLanzado}};
    case Tipo::Dock:
        return {primera(IconoFijo<Tipo::Dock>), {VCOrdenFisicoModel::tr("Objeto"), Legible<GetIdObjetoDock>, IconoDeAparcado},
                ajustada(VCOrdenFisicoModel::tr("Posición"), Texto<GetDescripcionPosicionDock>)};
    case Tipo::Drop:
        return {primera(IconoFijo<Tipo::EventoConnect>),
                {VCOrdenFisicoModel::tr("Origen"), Legible<GetTablaOrigenDrop>, IconoSiHay<Tipo::Tabla, GetTablaOrigenDrop>},
                {VCOrdenFisicoModel::tr("Proceso"), Legible<GetProcesoDrop>, IconoSiHay<Tipo::Proceso, GetProcesoDrop>}};
    default:
        // Without an icon function data() returns no decoration, as it tests the pointer before
        // the call.
        return {primera(nullptr), nombre};
    }
}
