/*
 * Turns the map object of a form control into what its widget shows in the designer.
 * MapControlToWidget() controls the order: attributes first, then the editor inside the widget is
 * looked up, and that editor gets its menus and its content according to the type of the control.
 * Conditions and contents are read as text and not computed. Controls with pages, and scroll
 * areas, are filled with views made by VCFormulario, which create controls of this same class, so
 * forms can be nested. The functions that fill the widget are written so that they can run again
 * on the same widget after a change.
 */
#include "vcctrlbaseformulario.h"
#include "boxes/registry/vcmapestibador.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/forms/control.h"
#include "catalogue/forms/subcontrol.h"
#include "catalogue/genericos.h"
#include "design/vcmapformulariocontroles.h"
#include "editviews/image/vimageedit.h"
#include "graphics/vclockwidget.h"
#include "model/values/vcimagen.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "shell/editors/vtextedit.h"
#include "shell/menus/menusmap.h"
#include "shell/widgets/vimagewidget.h"
#include "vcctrledicionpvc.h"
#include "vcformulario.h"
#include <QAbstractButton>
#include <QAbstractSlider>
#include <QDoubleSpinBox>
#include <QGroupBox>
#include <QLabel>
#include <QMenu>
#include <QMovie>
#include <QProgressBar>
#include <QScrollArea>
#include <QStackedWidget>
#include <QStyle>
#include <QToolBox>

void VCCtrlBaseFormulario::SetX(int x) { SetXControl(m_pMapObjeto, x); }
void VCCtrlBaseFormulario::SetY(int y) { SetYControl(m_pMapObjeto, y); }
void VCCtrlBaseFormulario::SetAncho(int nAncho) { SetAnchoControl(m_pMapObjeto, nAncho); }
void VCCtrlBaseFormulario::SetAlto(int nAlto) { SetAltoControl(m_pMapObjeto, nAlto); }

QSize VCCtrlBaseFormulario::GetSizeHint() const
{
    // The size of the base class is only a starting value: GetSizeHintControl() gets it by
    // reference and can replace it.
    QSize size = VCCtrlBase::GetSizeHint();
    GetSizeHintControl(m_pMapObjeto, size);
    return size;
}

// Needs a map object that still exists, since the name is read from it. MapControlToWidget()
// checks this before it gets here.
QString VCCtrlBaseFormulario::GetTextoControl() const
{
    QString szTexto;
    VCFormula::CambiaIdCajaPorNombreCaja(GetContenidoControl(m_pMapObjeto).GetFormula(), szTexto);
    return szTexto.isEmpty() ? m_pMapObjeto->GetNombre() : szTexto;
}

void VCCtrlBaseFormulario::MapControlToWidget()
{
    // A layout or spacer in a view has no widget, and the map object can be deleted while its
    // control still exists.
    if (!m_pWidget || !m_pMapObjeto)
        return;
    // Comes before PonContenido(), which looks at the text or the image that the widget has by
    // then.
    VCMapFormularioControles().AplicaAtributosControl(m_pMapObjeto, m_pWidget);
    // The condition is compared as text: "0" disables the widget, but "1 = 2" leaves it enabled.
    m_pWidget->setEnabled(GetCondicionActivoControl(m_pMapObjeto).GetFormula() != QLatin1String("0"));
    QWidget *pEditor = VCMapFormularioControles::GetEditorControl(m_pMapObjeto, m_pWidget);
    PonMenus(pEditor);
    PonContenido(pEditor);
    pEditor->update();
}

// --- Menus -------------------------------------------------------------------------------------------------------------

// Creates a menu whose entries do nothing.
static QMenu *CreaMenuDeMuestra(VCIdentificadorRef const &id, QWidget *pParent)
{
    VCMapObjeto const *pObjeto = GetEstibador()->GetObjeto(EMITipoMapObjeto::Menu, id);
    QMap<VCIdentificadorRef, QAction *> actions;
    // createMenu() needs the map of actions, but nobody looks at it here. The result is null if
    // there is no such menu.
    QMenu *pMenu = pObjeto ? createMenu(pObjeto, pParent, actions) : nullptr;
    // With this context a shortcut works only while the widget that has the action has the focus.
    // Otherwise the shortcuts of a sample menu could clash with those of the designer itself.
    for (QAction *pAction : pMenu ? pMenu->actions() : QList<QAction *>())
        pAction->setShortcutContext(Qt::WidgetShortcut);
    return pMenu;
}

void VCCtrlBaseFormulario::PonMenus(QWidget *pEditor) const
{
    // An editor other than the widget means that the widget is a browser around it. Only a browser
    // has a menu button; the context menu below belongs to the editor in both cases.
    if (pEditor != m_pWidget) {
        auto *pBrowser = static_cast<VAbstractBrowser *>(m_pWidget.data());
        const EMITipoMenuBotonControl eBoton = GetTipoMenuBotonControl(m_pMapObjeto);
        // The menu is created with the browser as its parent, so a direct child of this class
        // shows that an earlier call has made it already.
        if (!pBrowser->findChild<QMenu *>(QString(), Qt::FindDirectChildrenOnly))
            pBrowser->SetMenu(CreaMenuDeMuestra(GetMenuBotonControl(m_pMapObjeto), pBrowser));
        pBrowser->ShowBotonMenu(eBoton != EMITipoMenuBotonControl::BotonOculto);
        pBrowser->SetAlignBotonMenu(eBoton == EMITipoMenuBotonControl::BotonIzquierda ? Qt::AlignLeft : Qt::AlignRight);
    }
    const EMITipoMenuContexto eMenu = GetTipoMenuContextoControl(m_pMapObjeto);
    // With this policy Qt leaves the context menu to the parent widget.
    if (eMenu == EMITipoMenuContexto::Ninguno)
        pEditor->setContextMenuPolicy(Qt::NoContextMenu);
    // The policy set at the end also serves as a mark: while it is in place, the actions were
    // added before, and adding those of a new menu would show each entry twice.
    if (eMenu != EMITipoMenuContexto::Personalizado || pEditor->contextMenuPolicy() == Qt::ActionsContextMenu)
        return;
    if (QMenu const *pMenu = CreaMenuDeMuestra(GetMenuContextoControl(m_pMapObjeto), pEditor)) {
        // The menu itself isn't opened. Qt builds the context menu from the actions of the editor.
        pEditor->addActions(pMenu->actions());
        pEditor->setContextMenuPolicy(Qt::ActionsContextMenu);
    }
}

// --- Content -----------------------------------------------------------------------------------------------------------

// Gives a widget without content the background of an edit, so that it can be seen.
static void PonFondoDeVacio(QWidget *pWidget, bool bVacio)
{
    // A widget that has content again takes the role of its parent and blends in with it. Its
    // background stays filled automatically, but then in that colour. The widget must have a
    // parent.
    pWidget->setBackgroundRole(bVacio ? QPalette::Base : pWidget->parentWidget()->backgroundRole());
    if (bVacio)
        pWidget->setAutoFillBackground(true);
}

static void PonTextoDeLinea(QLineEdit *pLinea, QString const &szTexto)
{
    pLinea->setText(szTexto);
    // setText() leaves the cursor at the end, and a long formula would show only its last part.
    pLinea->setCursorPosition(0);
}

static void PonPelicula(QLabel *pRotulo, QString const &szFichero)
{
    PonFondoDeVacio(pRotulo, szFichero.isEmpty());
    // Setting the same file again would start the film from the beginning at each change of the
    // control. The label must have its movie already.
    if (pRotulo->movie()->fileName() == szFichero)
        return;
    pRotulo->movie()->setFileName(szFichero);
    pRotulo->movie()->start();
}

// Shows a warning sign if the picture was deleted or can't be read.
void VCCtrlBaseFormulario::PonDibujo(VImageWidget *pDibujo)
{
    m_dibujo = pDibujo->imagen ? *pDibujo->imagen : QImage();
    // This looks at the real picture, before the warning sign takes its place. So an unreadable
    // picture gets both the background of an edit and the sign.
    PonFondoDeVacio(pDibujo, m_dibujo.isNull());
    if (m_dibujo.isNull() && !GetDibujoControl(m_pMapObjeto).IsEmpty()) {
        m_dibujo = pDibujo->style()->standardIcon(QStyle::SP_MessageBoxWarning).pixmap(16).toImage();
        pDibujo->modo = int(EMIAspectoDibujoGeneric::ProporcionarSinAmpliar);
    }
    // The widget only keeps a pointer, so it must point to the member and not to a local image.
    // Null means that there is nothing to draw.
    pDibujo->imagen = m_dibujo.isNull() ? nullptr : &m_dibujo;
}

// The casts aren't checked at run time, so the class of the editor must fit the type of the
// control. A type that isn't listed here shows only its attributes.
void VCCtrlBaseFormulario::PonContenido(QWidget *pEditor)
{
    using K = EMITipoControl;
    // The range of the control still applies. A slider from 0 to 10 shows 10, because Qt limits
    // the value, while a progress bar ignores a value outside its range.
    constexpr int nValorDeMuestra = 50;
    VCMapObjeto const *pControl = m_pMapObjeto;
    // Removes all quotes, not only the outer ones: "kg" in quotes becomes kg, and a formula that
    // joins two quoted texts shows both without quotes, with the operator between them.
    const auto sinComillas = [](VCFormula const &formula) { return QString(formula.GetFormula()).remove(QLatin1Char('"')); };
    switch (GetTipoControl(pControl)) {
    case K::Dibujo:
        return PonDibujo(static_cast<VImageWidget *>(pEditor));
    case K::NombreDeCampo:                               // the field may have no name, or be deleted
        if (static_cast<QLabel *>(pEditor)->text().isEmpty())
            static_cast<QLabel *>(pEditor)->setText(GetCampoControl(pControl).GetFormula());
        return;
    case K::CajaDeGrupo:
        return static_cast<QGroupBox *>(pEditor)->setTitle(GetTextoControl());
    case K::TextoEstatico:
        return static_cast<QLabel *>(pEditor)->setText(GetTextoControl());
    case K::EdicionAlfabetica:
    case K::DataCatcherEdit:
    case K::EdicionSendaDeFichero:
    case K::EdicionSendaDeDirectorio:
        return PonTextoDeLinea(VCMapFormularioControles::GetLineaControl(pEditor), GetTextoControl());
    case K::EdicionFormula:
        return static_cast<VFormulaEditBrowser *>(pEditor)->setFormula(VCFormula(GetTextoControl()));
    case K::CajaDeTexto:
    case K::CajaDeTextoEnriquecido:
        return static_cast<VTextEdit *>(pEditor)->SetText(GetTextoControl());
    case K::Boton:
        return static_cast<QAbstractButton *>(pEditor)->setText(GetTextoControl());
    case K::EdicionNumerica:
        static_cast<QDoubleSpinBox *>(pEditor)->setPrefix(sinComillas(GetPrefijoControl(pControl)));
        return static_cast<QDoubleSpinBox *>(pEditor)->setSuffix(sinComillas(GetSufijoControl(pControl)));
    case K::BarraDeProgreso:
        return static_cast<QProgressBar *>(pEditor)->setValue(nValorDeMuestra);
    case K::Deslizador:
    case K::Dial:
    case K::Rueda:
        return static_cast<QAbstractSlider *>(pEditor)->setValue(nValorDeMuestra);
    case K::Pelicula:
        return PonPelicula(static_cast<QLabel *>(pEditor), GetTextoControl());
    case K::ObjetoDibujo: {
        // The icon of the control type stands in for the picture. Only the formula "1" makes the
        // editor read-only; another condition isn't computed.
        QString szIcono;
        GetMimeSourceIcosTipoControl(K::ObjetoDibujo, szIcono);
        static_cast<VImageEdit *>(pEditor)->SetImage(QImage(szIcono));
        return static_cast<VImageEdit *>(pEditor)->setReadOnly(GetSoloLecturaControl(pControl).GetFormula() == QLatin1String("1"));
    }
    case K::Reloj:
        if (GetContenidoControl(pControl).IsEmpty())
            return static_cast<VClockWidget *>(pEditor)->setLocal();
        // toInt() gives 0 for text that isn't a plain whole number, such as "2 + 1".
        return static_cast<VClockWidget *>(pEditor)->setUTC(GetContenidoControl(pControl).GetFormula().toInt());
    case K::VistaDeDatos:
        return static_cast<VCCtrlEdicionPVC *>(pEditor)->Init(pControl);
    case K::SeparadorDeFormularios:
    case K::CajaDeFormularios:
    case K::PilaDeFormularios:
        return PonPaginas();
    case K::AreaDeScroll:
        return SetFormularioScrollArea(static_cast<QScrollArea *>(pEditor), pControl);
    default:
        return;
    }
}

// --- Pages -------------------------------------------------------------------------------------------------------------

void VCCtrlBaseFormulario::PonPaginas() const
{
    auto *pTabs = qobject_cast<QTabWidget *>(m_pWidget);
    auto *pCaja = qobject_cast<QToolBox *>(m_pWidget);
    // Deleting a page also deletes the views nested in it. So the search starts again after each
    // one, as a list made beforehand could hold pointers to deleted views.
    while (auto *pAnterior = m_pWidget->findChild<VCFormulario *>())
        delete pAnterior;                                // deleting the widget also removes its page
    bool bPrimerIcono = true;
    // A widget that is neither a tab widget nor a tool box is taken for a stack. PonContenido()
    // calls this function just for these three types.
    for (VCMapObjeto const *pSubcontrol : FilasSelector::Hijos(m_pMapObjeto, EMITipoMapObjeto::Subcontrol)) {
        if (pTabs)
            AddSubFormularioTab(pTabs, pSubcontrol, bPrimerIcono);
        else if (pCaja)
            AddSubFormularioToolBox(pCaja, pSubcontrol);
        else
            AddSubFormularioStacked(static_cast<QStackedWidget *>(m_pWidget.data()), pSubcontrol);
    }
}

static QIcon IconoDePagina(VCMapObjeto const *pSubcontrol)
{
    QIcon icono;
    GetIconoSubControl(pSubcontrol, icono);
    return icono;
}

int VCCtrlBaseFormulario::AddSubFormularioTab(QTabWidget *pTabs, VCMapObjeto const *pSubcontrol, bool &bPrimerIcono)
{
    VCImagen const *pImagen = GetImagenIconoSubcontrol(pSubcontrol);
    // A tab widget has one icon size for all its tabs, and the first subcontrol with an image
    // decides it. The flag is only used up when there is an image: if page 1 has none and page 2
    // has one, page 2 sets the size.
    if (pImagen && std::exchange(bPrimerIcono, false)) {
        QSize size;
        VCMapFormularioControles().CalculaSizeIconoControl(pTabs, &pImagen->GetImage(), GetSizeIconoSubcontrol(pSubcontrol), size);
        pTabs->setIconSize(size);
    }
    // CreaVista() returns an empty view if there is no form, so each subcontrol still gets its
    // page.
    QWidget *pPagina = VCFormulario::CreaVista(GetMapObjetoFormularioSubcontrol(pSubcontrol), pTabs);
    return pTabs->addTab(pPagina, IconoDePagina(pSubcontrol), pSubcontrol->GetNombre());
}

int VCCtrlBaseFormulario::AddSubFormularioToolBox(QToolBox *pCaja, VCMapObjeto const *pSubcontrol)
{
    QWidget *pPagina = VCFormulario::CreaVista(GetMapObjetoFormularioSubcontrol(pSubcontrol), pCaja);
    return pCaja->addItem(pPagina, IconoDePagina(pSubcontrol), pSubcontrol->GetNombre());
}

int VCCtrlBaseFormulario::AddSubFormularioStacked(QStackedWidget *pPila, VCMapObjeto const *pSubcontrol)
{
    // A stack shows no titles or icons, so only the form of the subcontrol is needed.
    return pPila->addWidget(VCFormulario::CreaVista(GetMapObjetoFormularioSubcontrol(pSubcontrol), pPila));
}

void VCCtrlBaseFormulario::SetFormularioScrollArea(QScrollArea *pArea, VCMapObjeto const *pControl)
{
    // The scroll area deletes its previous widget here, so there is no old view to remove first,
    // unlike in PonPaginas().
    pArea->setWidget(VCFormulario::CreaVista(GetMapObjetoComandoControl(pControl), pArea));
}
