/*
 * Handles the controls with which the user makes a choice: radio buttons, check boxes, combo boxes
 * and lists. Changes are reported through c.Cambiado(), and the reading functions bring the
 * widget's state into the record. Combos and lists take their rows from a static table, from
 * records through the bound widgets, or from scripts. For static tables the row number is the
 * index in the list from GetItems(), so filling, showing and reading must all keep to that order.
 */
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tablaestaticaitem.h"
#include "forms/widgets/vboundfieldcombobox.h"
#include "forms/widgets/vboundfieldlistbox.h"
#include "forms/widgets/vcheckbox.h"
#include "forms/widgets/vlistbox.h"
#include "forms/widgets/vradiobutton.h"
#include "records/vcclientficha.h"
#include "tipocontrolformulario.h"

using F = VCPVControlFormulario;

// --- Radio buttons. Each writes its own value; a click can't uncheck one -----------------------------------------------

static QWidget *CreaRadio(VCControlVivo const &c)
{
    auto *pRadio = c.Viste(new VRadioButton(&c.formulario));
    QObject::connect(pRadio, &QAbstractButton::clicked, c.formulario.GetConexiones(), [c, pRadio](bool bMarcado) {
        // Puts the mark back if the click has removed it. setChecked() doesn't emit clicked, so
        // this handler isn't entered again.
        if (!bMarcado)
            pRadio->setChecked(true);
        // A click on the button whose value the control already has changes nothing, so it isn't
        // reported.
        if (GetValorControl(c.pControl) != c.Texto())
            c.Cambiado(F::eAlMomento, pRadio);
    });
    return pRadio;
}

static void MuestraRadio(VCControlVivo const &c)
{
    const VCDato valor = c.Valor();
    const QString szValor = GetValorControl(c.pControl);
    // Numbers are compared as numbers, so that 2 matches a button whose value is "2.0"; as text
    // they would differ. Other data must match the button's value character by character.
    static_cast<VRadioButton *>(c.pWidget)->setChecked(valor.GetTipo() == VCDato::eNumero ? valor.GetValor().toDouble() == szValor.toDouble()
                                                                                           : valor.GetTexto() == szValor);
}

static QVariant ContenidoBoton(QWidget *p) { return static_cast<QAbstractButton *>(p)->isChecked(); }
static void LimpiaRadio(QWidget *p) { static_cast<QAbstractButton *>(p)->setChecked(false); }

static void RecogeRadio(VCControlVivo const &c)
{
    // Several buttons can stand for the same field. An unchecked one must stay silent, or it could
    // overwrite the value that the checked one has written.
    if (static_cast<VRadioButton *>(c.pWidget)->isChecked())
        c.Escribe(GetValorControl(c.pControl));
}

const VCTipoControlFormulario _formBotonDeRadio {CreaRadio, MuestraRadio, LimpiaRadio, ContenidoBoton, RecogeRadio};

// --- Check box ---------------------------------------------------------------------------------------------------------

static QWidget *CreaCheck(VCControlVivo const &c)
{
    auto *pCheck = c.Viste(new VCheckBox(&c.formulario));
    QObject::connect(pCheck, &QCheckBox::stateChanged, c.formulario.GetConexiones(), [c, pCheck] { c.Cambiado(F::eAlMomento, pCheck); });
    return pCheck;
}

static void MuestraCheck(VCControlVivo const &c)
{
    // The sign selects one of three states: 5 gives checked, -1 partially checked, and 0 or a
    // control without content unchecked.
    const VCDecimal nValor = c.formulario.HayContenidoControl(c.pControl) ? c.Valor().GetValor() : VCDecimal();
    static_cast<QCheckBox *>(c.pWidget)->setCheckState(nValor > 0 ? Qt::Checked : nValor < 0 ? Qt::PartiallyChecked : Qt::Unchecked);
}

static void LimpiaCheck(QWidget *p) { static_cast<QCheckBox *>(p)->setCheckState(Qt::Unchecked); }
static QVariant ContenidoCheck(QWidget *p) { return int(static_cast<QCheckBox *>(p)->checkState()); }
static void RecogeCheck(VCControlVivo const &c) { c.Escribe(static_cast<QCheckBox *>(c.pWidget)->checkState() != Qt::Unchecked); }

const VCTipoControlFormulario _formBotonDeCheck {CreaCheck, MuestraCheck, LimpiaCheck, ContenidoCheck, RecogeCheck};

// --- Combo boxes and lists, with items of a static table, with records, or filled by scripts ---------------------------

static int Elegido(QWidget *p)
{
    if (auto *pCombo = qobject_cast<QComboBox *>(p))
        return pCombo->currentIndex();
    // A bound list has to be recognised before the fallback, which casts to QListWidget without a
    // check. Rows count from 0, and -1 stands for no selection.
    if (auto *pLista = qobject_cast<VBoundFieldListBox *>(p))
        return pLista->currentRow();
    return static_cast<QListWidget *>(p)->currentRow();
}

static void Elige(QWidget *p, int n)
{
    if (auto *pCombo = qobject_cast<QComboBox *>(p))
        pCombo->setCurrentIndex(n);
    else if (auto *pLista = qobject_cast<VBoundFieldListBox *>(p))
        pLista->setCurrentRow(n);
    else
        static_cast<QListWidget *>(p)->setCurrentRow(n);
}

// Returns the static table's items in the order of the widget's rows. Empty if the field doesn't point to a static table.
static VCMapObjeto::Sublista GetItems(VCControlVivo const &c)
{
    VCMapObjeto const *pCampo = c.formulario.GetMapCampoControl(c.pControl);
    if (!pCampo || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Estatica)
        return {};
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
    auto const *pItems = pTabla ? pTabla->GetSublista(EMITipoMapObjeto::TablaEstaticaItem) : nullptr;
    return pItems ? *pItems : VCMapObjeto::Sublista();
}

template <typename Widget> static Widget *Rellena(VCControlVivo const &c, Widget *pWidget)
{
    // Adds one row per item, with or without an image, so that row n stays item n. Skipping or
    // sorting items here would make RecogeEleccion() write the wrong one. Widgets to be filled by
    // scripts get no items and start empty.
    for (VCMapObjeto const *pItem : GetItems(c)) {
        if (VCImagen const *pImagen = GetImagenDibujoTablaEstaticaItem(pItem))
            pWidget->addItem(const_cast<VCImagen *>(pImagen), pItem->GetNombre());          // addItem() doesn't change it
        else
            pWidget->addItem(pItem->GetNombre());
    }
    return pWidget;
}

template <typename Enlazada> static Enlazada *CreaEnlazada(VCControlVivo const &c)
{
    VCIdentificadorPrimario idCampo;
    // Needs a control for which EsDeRegistros() is true, as the pointer field is used at once. The
    // call also fills idCampo, and the two identifiers tell the bound widget which fields it
    // serves.
    VCMapObjeto const *pPuntero = GetCampoPunteroContenidoControl(c.pControl, &idCampo);
    auto *pWidget = new Enlazada(&c.formulario);
    pWidget->m_idPuntero = pPuntero->GetIdentificador();
    pWidget->m_idCampo = idCampo;
    return pWidget;
}

static bool EsDeRegistros(VCControlVivo const &c)
{
    // Pointers to static tables are excluded first, since Rellena() fills their rows from the
    // application's items.
    return !c.formulario.isControlCampoPunteroTablaEstatica(c.pControl) && c.formulario.isControlCampoPunteroMaestro(c.pControl);
}

// Writes the selection into the record, which may close the form, and then runs the handlers.
static void OtroElegido(VCControlVivo const &c, QWidget *pWidget, int n)
{
    // The QPointer turns null if the widget is deleted during Cambiado(). The form may then be
    // gone too, so c.formulario must not be used and no handler runs.
    const QPointer<QWidget> vivo(pWidget);
    c.Cambiado(F::eSinAviso, pWidget);
    if (vivo)
        c.formulario.emitSignalCurrentChanged(pWidget, n);
}

static QWidget *CreaCombo(VCControlVivo const &c)
{
    VComboBox *pCombo = EsDeRegistros(c) ? CreaEnlazada<VBoundFieldComboBox>(c) : Rellena(c, new VComboBox(&c.formulario));
    QObject *pConexiones = c.formulario.GetConexiones();
    // Connected after Rellena() has added the rows: Qt makes the first row of an empty combo the
    // current one, which would otherwise be reported as a choice.
    QObject::connect(pCombo, QOverload<int>::of(&QComboBox::currentIndexChanged), pConexiones, [c, pCombo](int n) { OtroElegido(c, pCombo, n); });
    // Qt emits activated for the user's choices and not for changes made by code. It does so even
    // if the same entry is picked again, when currentIndexChanged stays silent.
    QObject::connect(pCombo, QOverload<int>::of(&QComboBox::activated), pConexiones,
                     [c, pCombo](int n) { c.formulario.emitSignalItemActivated(pCombo, n); });
    return pCombo;
}

static QWidget *CreaLista(VCControlVivo const &c)
{
    QAbstractItemView *pLista;
    QObject *pConexiones = c.formulario.GetConexiones();
    if (EsDeRegistros(c)) {
        auto *pEnlazada = CreaEnlazada<VBoundFieldListBox>(c);
        QObject::connect(pEnlazada, &VBoundFieldListBox::currentRowChanged, pConexiones, [=](int n) { OtroElegido(c, pEnlazada, n); });
        pLista = pEnlazada;
    } else {
        VListBox *pSuelta = Rellena(c, new VListBox(&c.formulario));
        QObject::connect(pSuelta, &QListWidget::currentRowChanged, pConexiones, [=](int n) { OtroElegido(c, pSuelta, n); });
        pLista = pSuelta;
    }
    QObject::connect(pLista, &QAbstractItemView::activated, pConexiones, [=](QModelIndex const &i) { c.formulario.emitSignalItemActivated(pLista, i.row()); });
    QObject::connect(pLista, &QAbstractItemView::clicked, pConexiones, [=](QModelIndex const &i) { c.formulario.emitSignalItemClicked(pLista, i.row()); });
    QObject::connect(pLista, &QAbstractItemView::doubleClicked, pConexiones, [=](QModelIndex const &i) { c.formulario.emitSignalItemDoubleClicked(pLista, i.row()); });
    return pLista;
}

static void MuestraEleccion(VCControlVivo const &c)
{
    if (auto *pCombo = qobject_cast<VBoundFieldComboBox *>(c.pWidget)) {
        pCombo->SetFicha(c.formulario.GetFichaDelControl(c.nControl));
        return;
    }
    if (auto *pLista = qobject_cast<VBoundFieldListBox *>(c.pWidget)) {
        pLista->SetFicha(c.formulario.GetFichaDelControl(c.nControl));
        return;
    }
    // Rows added by scripts have no counterpart in the record, so their selection is left as it
    // is.
    if (!c.formulario.isControlCampoPunteroTablaEstatica(c.pControl))
        return;
    const auto items = GetItems(c);
    VCDato enlace;
    c.formulario.GetFichaDelControl(c.nControl)->GetCampo(c.formulario.GetMapCampoControl(c.pControl)->GetIdentificador().GetTexto(), enlace);
    const VCIdentificadorPrimario idItem(enlace.GetTexto());
    const auto it = std::find_if(items.begin(), items.end(), [&](VCMapObjeto const *p) { return p->GetIdentificador() == idItem; });
    // For items A, B and C, a link to B gives row 1. A link that matches no item gives -1, which
    // clears the selection.
    const int n = it == items.end() ? -1 : int(it - items.begin());
    if (Elegido(c.pWidget) != n)
        Elige(c.pWidget, n);
}

// Clears the selection. Entries that scripts have added stay.
static void LimpiaEleccion(QWidget *p) { Elige(p, -1); }
static QVariant ContenidoEleccion(QWidget *p) { return Elegido(p); }

static void RecogeEleccion(VCControlVivo const &c)
{
    const int n = Elegido(c.pWidget);
    if (c.formulario.isControlCampoPunteroTablaEstatica(c.pControl)) {
        VCMapObjeto const *pItem = GetItems(c).value(n);
        // value() returns null outside the list. With three items, row 1 writes the second
        // identifier, row -1 writes an empty text to clear the link, and row 4, added by a script,
        // writes nothing.
        if (pItem || n < 0)
            c.Escribe(pItem ? pItem->GetIdentificador().GetTexto() : QString());
        return;
    }
    VCClientFicha *pFicha = c.formulario.GetFichaDelControl(c.nControl);
    // In a widget filled by scripts both casts fail, and the record stays unchanged.
    if (auto *pCombo = qobject_cast<VBoundFieldComboBox *>(c.pWidget))
        pCombo->GetFicha(pFicha, n);
    else if (auto *pLista = qobject_cast<VBoundFieldListBox *>(c.pWidget))
        pLista->GetFicha(pFicha, n);
}

const VCTipoControlFormulario _formComboBox {CreaCombo, MuestraEleccion, LimpiaEleccion, ContenidoEleccion, RecogeEleccion};
const VCTipoControlFormulario _formListBox {CreaLista, MuestraEleccion, LimpiaEleccion, ContenidoEleccion, RecogeEleccion};
