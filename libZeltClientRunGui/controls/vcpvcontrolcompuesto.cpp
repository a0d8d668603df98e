#include "vcpvcontrolcompuesto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include <QModelIndex>

VCPVControlCompuesto::VCPVControlCompuesto(Tipo eTipo, QWidget *pParent)
    : VCPVControlLista(eTipo, pParent)
{
    setFocusPolicy(Qt::ClickFocus);                       // the window gives it the focus, and it passes it on to a child
}

VCPVControlCompuesto::~VCPVControlCompuesto() = default;

VCPVControlLista *VCPVControlCompuesto::ConLista() const { return qobject_cast<VCPVControlLista *>(GetHijoConLista()); }
VCProcesador *VCPVControlCompuesto::GetProcesadorInterno() { return m_pProcesador.get(); }

VCPVControl *VCPVControlCompuesto::CreaHijoConLista(VCMapObjeto const *pObjeto)
{
    auto *pLista = new VCProcesadorListaClient(*m_pProcesador);
    pLista->SetProcesadorExterno(m_pProcesador.get());
    pLista->InitObjetoMain(pObjeto);
    VCPVControl *pHijo = CrearPVCHijo(pLista, m_bElegir);
    if (!pHijo)
        return nullptr;
    // QPointer: a handler may delete the control.
    connect(pHijo, &VCPVControl::currentChanged, this, [este = QPointer(this)](QModelIndex const &actual, QModelIndex const &anterior) {
        este->OtraFichaActual();
        if (este)
            este->emitSignalCurrentChanged(este, actual, anterior);
        if (este)
            emit este->currentChanged(actual, anterior);
    });
    using Evento = void (VCPVControl::*)(QObject *, QModelIndex const &);
    const auto repite = [this, pHijo](void (VCPVControl::*pSenal)(QModelIndex const &), Evento pEvento) {
        connect(pHijo, pSenal, this, [este = QPointer(this), pSenal, pEvento](QModelIndex const &index) {
            (este->*pEvento)(este, index);
            if (este)
                emit (este->*pSenal)(index);
        });
    };
    repite(&VCPVControl::activated, &VCPVControlCompuesto::emitSignalItemActivated);
    repite(&VCPVControl::itemClicked, &VCPVControlCompuesto::emitSignalItemClicked);
    repite(&VCPVControl::itemDoubleClicked, &VCPVControlCompuesto::emitSignalItemDoubleClicked);
    if (auto *pHijaLista = qobject_cast<VCPVControlLista *>(pHijo))
        connect(pHijaLista, &VCPVControlLista::tabladirChanged, this, &VCPVControlLista::tabladirChanged);
    return pHijo;
}

void VCPVControlCompuesto::focusInEvent(QFocusEvent *pEvento)
{
    VCPVControlLista::focusInEvent(pEvento);
    if (VCPVControl *pHijo = GetPVCActivo() ? GetPVCActivo() : GetHijoConLista())
        pHijo->setFocus(Qt::OtherFocusReason);
}

// Calls the operation on the child. Without a child, returns an empty value.
template <typename Hijo, typename Base, typename Valor, typename... Parametros, typename... Argumentos>
static Valor PasaAlHijo(Hijo *pHijo, Valor (Base::*pOperacion)(Parametros...), Argumentos &&...argumentos)
{
    return pHijo ? (pHijo->*pOperacion)(argumentos...) : Valor();
}

// --- Passed on to the child that has the list --------------------------------------------------------------------------

unsigned int VCPVControlCompuesto::GetPundir(QModelIndex const &index) const { return ConLista() ? ConLista()->GetPundir(index) : SinPosicion; }
unsigned int VCPVControlCompuesto::GetCurrentPundir() const { return ConLista() ? ConLista()->GetCurrentPundir() : SinPosicion; }

void VCPVControlCompuesto::SetTabladir(VCTabladir *pTabladir)
{
    if (VCPVControlLista *pHijo = ConLista())
        pHijo->SetTabladir(pTabladir);
    else
        delete pTabladir;
}

std::shared_ptr<VCProcesador> VCPVControlCompuesto::SinOcultas(VCProcesador *p)
{
    return ConLista() ? ConLista()->SinOcultas(p) : VCPVControlLista::SinOcultas(p);
}
void VCPVControlCompuesto::ResetModel() { PasaAlHijo(ConLista(), &VCPVControlLista::ResetModel); }
void VCPVControlCompuesto::SetCurrentPundir(unsigned int n) { PasaAlHijo(ConLista(), &VCPVControlLista::SetCurrentPundir, n); }
void VCPVControlCompuesto::AddTabladir(VCTabladir *p) { PasaAlHijo(ConLista(), &VCPVControlLista::AddTabladir, p); }
void VCPVControlCompuesto::RemoveTabladir(VCTabladir *p) { PasaAlHijo(ConLista(), &VCPVControlLista::RemoveTabladir, p); }
void VCPVControlCompuesto::cruzarTabladir(VCTabladir *p) { PasaAlHijo(ConLista(), &VCPVControlLista::cruzarTabladir, p); }
void VCPVControlCompuesto::AddDir(unsigned int nDir) { PasaAlHijo(ConLista(), &VCPVControlLista::AddDir, nDir); }
void VCPVControlCompuesto::RemoveDir(unsigned int nDir) { PasaAlHijo(ConLista(), &VCPVControlLista::RemoveDir, nDir); }
void VCPVControlCompuesto::RemoveAt(unsigned int n) { PasaAlHijo(ConLista(), &VCPVControlLista::RemoveAt, n); }
void VCPVControlCompuesto::SelectDir(unsigned int nDir) { PasaAlHijo(ConLista(), &VCPVControlLista::SelectDir, nDir); }
void VCPVControlCompuesto::SelectPundir(unsigned int n) { PasaAlHijo(ConLista(), &VCPVControlLista::SelectPundir, n); }
void VCPVControlCompuesto::onFichaAgregada(unsigned int nDir) { PasaAlHijo(ConLista(), &VCPVControlLista::onFichaAgregada, nDir); }
void VCPVControlCompuesto::onFichaBorrada(unsigned int nDir) { PasaAlHijo(ConLista(), &VCPVControlLista::onFichaBorrada, nDir); }
void VCPVControlCompuesto::onFichaModificada(unsigned int nDir) { PasaAlHijo(ConLista(), &VCPVControlLista::onFichaModificada, nDir); }
