/*
 * Builds the menus for lists and records from constant tables. The constructor takes the row of
 * aMenusDeListas for its type, reads the letters of its entries and has CreateAction() make each
 * one from its row in aAcciones; then it adds the entries of aSalidas that the options ask for.
 * m_actions keeps the created actions by code, and RemoveActionsExtra() uses it to tell the menu's
 * own entries from those added later. The order of the rows in aAcciones, the values of EAccion
 * and the letters must agree.
 */
#include "vcmenulistas.h"
#include "model/vcmapobjeto.h"
#include "shell/windows/vcaction.h"
#include "shell/vcgestorrecursos.h"

using R = VCGestorRecursos;

// Null texts aren't set. pszTecla can be translated like the texts.
static const struct {
    // The position of the row is the value of EAccion. Texts are only marked for translation here,
    // in the context that tr() uses in this class; CreateAction() translates them.
    const char *pszTexto;
    const char *pszToolTip;
    const char *pszEstado;
    R::EIdIcono eIcono;
    // A row can have a key as text, a standard key, both or neither. "Alta de ficha" has both, Ins
    // and the platform's key for New; "Baja de ficha" has only the standard Delete.
    const char *pszTecla = nullptr;
    QKeySequence::StandardKey eTecla = QKeySequence::UnknownKey;
} aAcciones[] = {
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Alta de ficha"), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Permite dar de alta una ficha de la tabla seleccionada"), R::tg_add,
     QT_TRANSLATE_NOOP("VCMenuListas", "Ins"), QKeySequence::New},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Modificación de ficha"), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Permite modificar una ficha de la tabla seleccionada"), R::tg_edit},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Baja de ficha"), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Permite dar de baja las fichas seleccionadas de la tabla seleccionada"), R::tg_delete,
     nullptr, QKeySequence::Delete},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Invertir"), QT_TRANSLATE_NOOP("VCMenuListas", "Invertir"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Invierte registros de una lista"), R::tl_invertirlista},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Filtrar"), QT_TRANSLATE_NOOP("VCMenuListas", "Filtrar"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Filtra registros de una lista"), R::tl_filtrar,
     QT_TRANSLATE_NOOP("VCMenuListas", "Ctrl+F3")},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Ordenar"), QT_TRANSLATE_NOOP("VCMenuListas", "Ordenar"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Ordena registros de una lista"), R::tl_ordenar},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Partir"), QT_TRANSLATE_NOOP("VCMenuListas", "Partir"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Parte la lista en dos sublistas"), R::tl_partir,
     QT_TRANSLATE_NOOP("VCMenuListas", "Ctrl+F5")},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Multipartir"), QT_TRANSLATE_NOOP("VCMenuListas", "Multipartir"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Multiparte la lista en varias sublistas"), R::tl_multipartir},
    {QT_TRANSLATE_NOOP("VCMenuListas", "Q&uitar de la lista el seleccionado"), QT_TRANSLATE_NOOP("VCMenuListas", "Quitar de la lista"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Quita de la lista el elemento seleccionado"), R::tl_quitarfichalista},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Campos duplicados..."), QT_TRANSLATE_NOOP("VCMenuListas", "Campos duplicados"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Crea una lista con los que tengan un campo idéntico"), R::tl_camposduplicados},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Modificar campo..."), QT_TRANSLATE_NOOP("VCMenuListas", "Modificar campo"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Modifica un campo en todas las fichas de la lista"), R::tl_modificarcampo},
    {QT_TRANSLATE_NOOP("VCMenuListas", "M&odificar campo si..."), QT_TRANSLATE_NOOP("VCMenuListas", "Modificar campo"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Modifica un campo en todas las fichas de la lista que cumplan una condición"),
     R::tl_modificarcampocond},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Generar vista con los seleccionados"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Generar vista con los seleccionados"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Genera vista con los registros seleccionados"), R::tl_multiselgetvista},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Maestros..."), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Crea una nueva lista con las fichas de los maestros"), R::tl_navegarmaestros},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Plurales"), nullptr, QT_TRANSLATE_NOOP("VCMenuListas", "Presenta plurales de la ficha"),
     R::tl_navegarhistoricosuno, QT_TRANSLATE_NOOP("VCMenuListas", "F4")},
    {QT_TRANSLATE_NOOP("VCMenuListas", "Plurales de &todos..."), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Presenta plurales de todas las fichas"), R::tl_navegarhistoricostodos},
    {QT_TRANSLATE_NOOP("VCMenuListas", "Enviar seleccionadas a la cesta"), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Envía las fichas seleccionadas a la cesta"), R::tl_enviaracesta},
    {QT_TRANSLATE_NOOP("VCMenuListas", "Enviar todas a la cesta"), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Envía todas las fichas de la lista a la cesta"), R::tl_enviartodosacesta},
    {QT_TRANSLATE_NOOP("VCMenuListas", "Abrir cestas"), nullptr,
     QT_TRANSLATE_NOOP("VCMenuListas", "Abre las cestas de la tabla en curso"), R::tl_abrircestas},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Generar vista con otro visor"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Generar vista de toda la lista con otro visor"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Generar vista de toda la lista con otro visor"), R::tl_generarvista},
    {QT_TRANSLATE_NOOP("VCMenuListas", "Exportar a &Xml"), QT_TRANSLATE_NOOP("VCMenuListas", "Exportar xml"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Exportar xml"), R::tl_exportarxml},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Imprimir"), QT_TRANSLATE_NOOP("VCMenuListas", "Imprimir"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Imprimir"), R::tg_imprimir},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Exportar a pdf"), QT_TRANSLATE_NOOP("VCMenuListas", "Exportar a pdf"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Exportar a fichero pdf"), R::tg_print_pdf},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Restaurar configuración"), QT_TRANSLATE_NOOP("VCMenuListas", "Restaurar configuración"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Restaurar configuración de la disposición de la rejilla"), R::tg_deshacer},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Guardar configuración"), QT_TRANSLATE_NOOP("VCMenuListas", "Guardar configuración"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Guardar configuración de la disposición de la rejilla"), R::tg_guardar},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Copiar"), QT_TRANSLATE_NOOP("VCMenuListas", "Copiar"),
     QT_TRANSLATE_NOOP("VCMenuListas", "Copiar selección al portapapeles"), R::tg_copiar},
};
static_assert(std::size(aAcciones) == VCMenuListas::NumeroAcciones, "a row for each entry");

// Entries of each ETipoMenu. Letters are values of EAccion, from A on. "|" is a separator. "*" stands for the two commands
// that modify fields, and is empty without eModificarCampos.
static const struct {
    const char *pszTitulo;                               // null: none
    int nIcono;                                          // EMITipoMapObjeto; -1: none
    // A letter minus 'A' is the row in aAcciones: "NOP" gives rows 13, 14 and 15, which are the
    // masters, the plurals and the plurals of all.
    const char *pszEntradas;
    bool bSalidas;                                       // True: also adds the entries of aSalidas
} aMenusDeListas[] = {
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Ficha"), int(EMITipoMapObjeto::Formulario), "ABC", false},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Lista"), int(EMITipoMapObjeto::Rejilla), "DEFGHIJ*|M|T", true},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Navegante"), int(EMITipoMapObjeto::Esquema), "NOP", false},
    {nullptr, -1, "ABC|DEFI*", true},
    {nullptr, -1, "ABC|DEFI*|QRS", true},
    {nullptr, -1, "DEFI*", false},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Lista"), int(EMITipoMapObjeto::Rejilla), "DEFGHIJ*|M|T", true},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Ficha"), -1, "ABC", false},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Lista"), -1, "DEFGHIJ*|M|T", true},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Navegante"), -1, "NOP", false},
    {nullptr, -1, "ABC|EI*", false},
    {nullptr, -1, "ABC|EI*|QRS", false},
    {QT_TRANSLATE_NOOP("VCMenuListas", "&Cestas"), int(EMITipoMapObjeto::Cesta), "QRS", false},
};

// Entries for each EOpcion except eModificarCampos. Each group begins with a separator.
static const struct {
    // Mask of the options that share one separator. Rows of the same group must be consecutive,
    // because the constructor compares a group only with the last one added.
    unsigned char nGrupo;
    // The single option that adds this row.
    unsigned char nOpcion;
    const char *pszEntradas;
} aSalidas[] = {
    {VCMenuListas::eExportarXml | VCMenuListas::eImprimir, VCMenuListas::eExportarXml, "U"},
    {VCMenuListas::eExportarXml | VCMenuListas::eImprimir, VCMenuListas::eImprimir, "VW"},
    {VCMenuListas::eRestaurarConfiguracion | VCMenuListas::eGuardarConfiguracion, VCMenuListas::eRestaurarConfiguracion, "X"},
    {VCMenuListas::eRestaurarConfiguracion | VCMenuListas::eGuardarConfiguracion, VCMenuListas::eGuardarConfiguracion, "Y"},
    {VCMenuListas::eCopiar, VCMenuListas::eCopiar, "Z"},
};

// Fills the menu once, from the type and the options; a later change of options needs a new menu.
VCMenuListas::VCMenuListas(ETipoMenu eTipo, unsigned char nOpciones, QWidget *pParent) : QMenu(pParent)
{
    // A type outside the table leaves an empty menu without title or icon.
    if (eTipo < 0 || eTipo >= int(std::size(aMenusDeListas)))
        return;
    auto const &menu = aMenusDeListas[eTipo];
    if (menu.pszTitulo)
        setTitle(tr(menu.pszTitulo));
    // The icon is the general one of a kind of map object, such as the grid for the menu of lists.
    if (menu.nIcono >= 0) {
        QString szIcono;
        VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto(menu.nIcono), szIcono, 0);
        setIcon(QIcon(szIcono));
    }
    // Adds the entries of a string in order. The menu is the parent of the actions, so they are
    // deleted with it.
    const auto anade = [this](QString const &szEntradas) {
        for (QChar c : szEntradas) {
            if (c == QLatin1Char('|'))
                addSeparator();
            else
                addAction(CreateAction(c.unicode() - 'A'));
        }
    };
    // The replacement brings its own separator, so no double one appears without the option.
    // "DEFGHIJ*|M|T" becomes "DEFGHIJ|KL|M|T" with eModificarCampos and "DEFGHIJ|M|T" without it.
    const QLatin1String deCampos(nOpciones & eModificarCampos ? "|KL" : "");
    anade(QString::fromLatin1(menu.pszEntradas).replace(QLatin1Char('*'), deCampos));
    // No group is 0, so the first row added begins with a separator. With eExportarXml and
    // eImprimir the result is a separator, U, V and W, because both rows have the same group. With
    // eImprimir and eCopiar it is a separator, V and W, another separator and Z.
    unsigned char nUltimoGrupo = 0;
    for (auto const &salida : aSalidas) {
        // Menus with bSalidas false ignore these options, whatever the caller passes.
        if (!menu.bSalidas || !(nOpciones & salida.nOpcion))
            continue;
        if (salida.nGrupo != nUltimoGrupo)
            addSeparator();
        nUltimoGrupo = salida.nGrupo;
        anade(QString::fromLatin1(salida.pszEntradas));
    }
}

// Creates the action of a row and registers it in m_actions, but doesn't add it to the menu; the
// constructor does that. Returns null for a code outside the table.
QAction *VCMenuListas::CreateAction(int nAccion)
{
    if (nAccion < 0 || nAccion >= NumeroAcciones)
        return nullptr;
    auto const &fila = aAcciones[nAccion];
    const QIcon icono = GetGestorRecursos()->GetIcono(fila.eIcono);
    const QString szTexto = tr(fila.pszTexto);
    // The copy entry is the only one created as a VCAction; the others are plain QAction.
    QAction *pAction = nAccion == eAccionCopiar ? new VCAction(icono, szTexto, this) : new QAction(icono, szTexto, this);
    if (fila.pszToolTip)
        pAction->setToolTip(tr(fila.pszToolTip));
    if (fila.pszEstado)
        pAction->setStatusTip(tr(fila.pszEstado));
    // The order matters: the first sequence is the primary one, which a menu shows beside the
    // text. For "Alta de ficha" that is Ins, and the key for New works as an alternative.
    QList<QKeySequence> aTeclas;
    // The key is translated first and then read as native text, so a translation must give a key
    // name that Qt understands in that form.
    if (fila.pszTecla)
        aTeclas.append(QKeySequence(tr(fila.pszTecla), QKeySequence::NativeText));
    if (fila.eTecla != QKeySequence::UnknownKey)
        aTeclas.append(QKeySequence(fila.eTecla));
    pAction->setShortcuts(aTeclas);
    // With this context a key works only while a widget that has the action has the focus. The
    // copy entry gets it although its row has no key.
    if (!aTeclas.isEmpty() || nAccion == eAccionCopiar)
        pAction->setShortcutContext(Qt::WidgetShortcut); // several lists may be open in a window
    // RemoveActionsExtra() keeps only what is registered here.
    m_actions.insert(nAccion, pAction);
    return pAction;
}

// Takes out of the menu whatever CreateAction() didn't register. Separators aren't in m_actions
// either, so they go too.
void VCMenuListas::RemoveActionsExtra()
{
    // A copy of the list, as removeAction() changes the menu's own list during the loop.
    const QList<QAction *> aEntradas = actions();
    const QList<QAction *> aPropias = m_actions.values();
    for (QAction *pAction : aEntradas) {
        // removeAction() only takes the action out of the menu. It doesn't delete it, so an action
        // that belongs to another object stays valid there.
        if (!aPropias.contains(pAction))
            removeAction(pAction);
    }
}
