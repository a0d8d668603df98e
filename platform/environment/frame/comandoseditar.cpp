// Menu "Editar": undo with VCHistorial, clipboard commands for the widget that has the focus.
#include "editviews/base/vcmapobjetoeditview.h"
#include "editviews/tables/vcceldastreeview.h"
#include "shell/windows/acciones.h"
#include "vchistorial.h"
#include "vcventanaentorno.h"
#include <QAction>
#include <QApplication>
#include <QClipboard>
#include <QKeyEvent>
#include <QLineEdit>
#include <QUndoStack>

namespace {

class EdicionDeVista : public VCPanelEditable
{
public:
    explicit EdicionDeVista(VCMapObjetoEditView *pVista) : m_pVista(pVista) {}
    void Cortar() override { m_pVista->Cortar(); }
    void Copiar() override { m_pVista->Copiar(); }
    void Pegar(bool bRenombrar) override { m_pVista->Pegar(bRenombrar); }
    bool IsCortarEnabled() const override { return m_pVista->EsEditable() && m_pVista->IsCortarEnabled(); }
    bool IsCopiarEnabled() const override { return m_pVista->IsCopiarEnabled(); }
    bool IsPegarEnabled() const override { return m_pVista->EsEditable() && m_pVista->IsPegarEnabled(); }

private:
    VCMapObjetoEditView *m_pVista;
};

// All text editors have the same slots for these commands. They check themselves what is selected.
class EdicionDeTexto : public VCPanelEditable
{
public:
    explicit EdicionDeTexto(QWidget *pEditor) : m_pEditor(pEditor) {}
    static bool EsEditor(QWidget const *pWidget) { return pWidget && pWidget->metaObject()->indexOfSlot("paste()") >= 0; }
    void Cortar() override { QMetaObject::invokeMethod(m_pEditor, "cut"); }
    void Copiar() override { QMetaObject::invokeMethod(m_pEditor, "copy"); }
    void Pegar(bool) override { QMetaObject::invokeMethod(m_pEditor, "paste"); }
    bool IsCortarEnabled() const override { return IsPegarEnabled(); }
    bool IsCopiarEnabled() const override { return true; }
    bool IsPegarEnabled() const override { return !m_pEditor->property("readOnly").toBool(); }

private:
    QWidget *m_pEditor;
};

using SePuede = bool (VCPanelEditable::*)() const;

// True: the command is meant for the row. The focus is in a cell that the user hasn't begun to edit,
// and the view can run the command for the row.
bool EsDeLaFila(VCVentanaEntorno const &ventana, SePuede pSePuede)
{
    VCMapObjetoEditView *pVista = VCCeldasTreeView::EsCeldaSinTocar(ventana.GetFoco()) ? ventana.GetEditViewActual() : nullptr;
    return pVista && (EdicionDeVista(pVista).*pSePuede)();
}

// Calls haz for what has the focus and returns its result. False if nothing there supports these commands.
template <typename Haz>
bool ConDestino(VCVentanaEntorno const &ventana, SePuede pSePuede, Haz haz)
{
    if (EsDeLaFila(ventana, pSePuede))
        return haz(*std::make_unique<EdicionDeVista>(ventana.GetEditViewActual()));
    if (EdicionDeTexto::EsEditor(ventana.GetFoco()))
        return haz(*std::make_unique<EdicionDeTexto>(ventana.GetFoco()));
    for (QWidget *pWidget = ventana.GetFoco(); pWidget; pWidget = pWidget->parentWidget()) {
        if (auto *pPanel = dynamic_cast<VCPanelEditable *>(pWidget))
            return haz(*pPanel);
        if (pWidget == ventana.centralWidget() && ventana.GetEditViewActual())
            return haz(*std::make_unique<EdicionDeVista>(ventana.GetEditViewActual()));
    }
    return false;
}

// Returns the text editor that has the focus if it has its own undo steps. This is so in all views that aren't edit views.
QWidget *GetTextoConHistoria(VCVentanaEntorno const &ventana)
{
    QWidget const *pVista = ventana.GetEditViewActual() ? nullptr : ventana.GetCurrentVistaMDI();
    return pVista && pVista->isAncestorOf(ventana.GetFoco()) && EdicionDeTexto::EsEditor(ventana.GetFoco()) ? ventana.GetFoco() : nullptr;
}

// QLineEdit accepts the undo keys even if nothing has been typed, and one is nearly always open in the property grid.
// Leaves these keys to the window's commands unless the line itself has something to undo or redo. Also leaves
// clipboard keys to them that are meant for the row.
class FiltroTeclas : public QObject
{
public:
    explicit FiltroTeclas(VCVentanaEntorno &ventana) : QObject(&ventana), m_ventana(ventana)
    {
        connect(qApp, &QApplication::focusChanged, this, [this](QWidget *, QWidget *pNuevo) {
            if (pNuevo)
                pNuevo->installEventFilter(this);
        });
    }

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override
    {
        if (pEvento->type() != QEvent::ShortcutOverride || pObjeto != m_ventana.GetFoco())
            return false;
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if ((pTecla == QKeySequence::Cut && EsDeLaFila(m_ventana, &VCPanelEditable::IsCortarEnabled))
            || (pTecla == QKeySequence::Copy && EsDeLaFila(m_ventana, &VCPanelEditable::IsCopiarEnabled))
            || (pTecla == QKeySequence::Paste && EsDeLaFila(m_ventana, &VCPanelEditable::IsPegarEnabled)))
            return true;
        auto const *pLinea = qobject_cast<QLineEdit *>(pObjeto);
        if (!pLinea)                                     // line of a spin box or a combo box
            pLinea = pObjeto->findChild<QLineEdit *>(QString(), Qt::FindDirectChildrenOnly);
        return pLinea && ((pTecla == QKeySequence::Undo && !(pLinea->isModified() && pLinea->isUndoAvailable()))
                          || (pTecla == QKeySequence::Redo && !pLinea->isRedoAvailable()));
    }

private:
    VCVentanaEntorno &m_ventana;
};

void AddDeshacer(VCVentanaEntorno &v)
{
    using C = VCComando;
    VCHistorial &historial = v.GetHistorial();
    const auto paso = [&v](char const *pszSlot, void (VCHistorial::*pPaso)()) {
        if (QWidget *pTexto = GetTextoConHistoria(v))
            QMetaObject::invokeMethod(pTexto, pszSlot);
        else
            (v.GetHistorial().*pPaso)();
    };
    QAction *pDeshacer = v.AddComando({C::eEditar, 0, Drafton::tr("&Deshacer"), "tg_deshacer", QKeySequence::Undo, C::eSiempre,
        [paso] { paso("undo", &VCHistorial::Deshacer); }, [&] { return GetTextoConHistoria(v) || historial.GetPilaDeshacer(); },
        C::eEnBarra});
    QAction *pRehacer = v.AddComando({C::eEditar, 10, Drafton::tr("&Rehacer"), "tg_rehacer", QKeySequence::Redo, C::eSiempre,
        [paso] { paso("redo", &VCHistorial::Rehacer); }, [&] { return GetTextoConHistoria(v) || historial.GetPilaRehacer(); },
        C::eEnBarra});
    pRehacer->setShortcuts({Qt::CTRL + Qt::SHIFT + Qt::Key_Z, Qt::CTRL + Qt::Key_Y});

    QObject::connect(&v, &VCVentanaEntorno::comandosActualizados, &v, [&v, pDeshacer, pRehacer] {
        const auto rotula = [&v](QAction *pAction, QString const &szVerbo, QString szPaso) {
            const bool bConPaso = !szPaso.isEmpty() && !GetTextoConHistoria(v);
            pAction->setText(bConPaso ? szVerbo + QLatin1String(": ") + szPaso.remove(QLatin1Char('&')) : szVerbo);
            pAction->setToolTip(QStringLiteral("%1 (%2)").arg(SinLetraAlt(pAction->iconText()),
                                                              pAction->shortcut().toString(QKeySequence::NativeText)));
        };
        QUndoStack const *pAtras = v.GetHistorial().GetPilaDeshacer(), *pAdelante = v.GetHistorial().GetPilaRehacer();
        rotula(pDeshacer, Drafton::tr("&Deshacer"), pAtras ? pAtras->undoText() : QString());
        rotula(pRehacer, Drafton::tr("&Rehacer"), pAdelante ? pAdelante->redoText() : QString());
    });
    new FiltroTeclas(v);
}

void AddEditar(VCVentanaEntorno &v)
{
    using C = VCComando;
    using P = VCPanelEditable;
    AddDeshacer(v);
    const auto anade = [&v](int nLugar, QString const &szTexto, char const *pszIcono, QKeySequence const &teclas, int nOpciones,
                            SePuede pSePuede, void (*pHaz)(P &)) {
        v.AddComando({C::eEditar, nLugar, szTexto, pszIcono, teclas, C::eSiempre,
                      [&v, pSePuede, pHaz] { ConDestino(v, pSePuede, [pHaz](P &destino) { return pHaz(destino), true; }); },
                      [&v, pSePuede] { return ConDestino(v, pSePuede, std::mem_fn(pSePuede)); }, nOpciones | C::eEnArbol});
    };
    anade(100, Drafton::tr("Cor&tar"), "tg_cortar", QKeySequence::Cut, C::eEnBarra, &P::IsCortarEnabled, [](P &p) { p.Cortar(); });
    anade(110, Drafton::tr("&Copiar"), "tg_copiar", QKeySequence::Copy, C::eEnBarra, &P::IsCopiarEnabled, [](P &p) { p.Copiar(); });
    anade(120, Drafton::tr("&Pegar"), "tg_pegar", QKeySequence::Paste, C::eEnBarra, &P::IsPegarEnabled, [](P &p) { p.Pegar(false); });
    anade(130, Drafton::tr("Pegar para otra tab&la..."), "tg_pegarcomo", Qt::CTRL + Qt::SHIFT + Qt::Key_V, 0, &P::IsPegarEnabled,
          [](P &p) { p.Pegar(true); });
    QObject::connect(QApplication::clipboard(), &QClipboard::dataChanged, &v, &VCVentanaEntorno::ActualizaComandos);
}

const VCExtension extensionEditar(10, AddEditar);
}
