/*
 * Serves a list of records to views as one column with a text and an optional icon. Init takes the
 * list over and starts a reader thread, whose signals become dataChanged for the rows that
 * arrived. When a view asks for data, the row gives the record number, the record is read into the
 * list, and the text comes from a field or a formula. Each change to the list is made between the
 * begin and end calls that Qt requires, so views never see a row count they weren't told about.
 */
#include "vclistpromodel.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/records/vctabladir.h"
#include "processes/vcthreadlectorclientlista.h"
#include "protocol/llamadaremota.h"
#include "session/vcclientficha.h"
#include <QPainter>
#include <QScopedValueRollback>

VCListProModel::VCListProModel(QObject *pParent)
    : VCModel(pParent)
{
    headerLabels.append(QString());
}

VCListProModel::~VCListProModel() = default;

void VCListProModel::Init(VCProcesadorListaClient *pLista, QString const &szCampo, QString const &szCampoIcono)
{
    beginResetModel();
    // A path that isn't empty makes data() use the field. The other Init clears it to select the
    // formula.
    m_szCampo = szCampo;
    m_campo = VCCampoLista(pLista->GetMapTabla(), szCampo);
    InitBasico(pLista, szCampoIcono);
    endResetModel();
}

void VCListProModel::Init(VCProcesadorListaClient *pLista, VCFormula const &formula, QString const &szCampoIcono)
{
    const int nClase = formula.GetClase();
    // A formula that is just a field goes through the field version, which also lets SetTabladir
    // sort by it. The first character of its compact text isn't part of the path.
    if (nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo) {
        Init(pLista, formula.GetTextoCompacto().mid(1), szCampoIcono);
        return;
    }
    beginResetModel();
    m_szCampo.clear();
    m_formula = formula;
    InitBasico(pLista, szCampoIcono);
    endResetModel();
}

void VCListProModel::InitBasico(VCProcesadorListaClient *pLista, QString const &szCampoIcono)
{
    m_campoIcono = VCCampoLista(pLista->GetMapTabla(), szCampoIcono);
    // With the same list only the paths change. Going on would connect the reader's signals a
    // second time, and each row read would be announced twice.
    if (pLista == m_pLista.get())
        return;
    m_pLista.reset(pLista);
    // The reader is started last, when its signals are connected, so no record it reads goes
    // unnoticed.
    pLista->PrecargaPrimeraPagina();
    pLista->InitThreadLectorFichas();
    VCThreadLectorClientLista *pLector = pLista->GetThreadLectorFichas();
    connect(pLector, &VCThreadLectorClientLista::fichasLeidas, this, &VCListProModel::onFichasLeidas);
    connect(pLector, &VCThreadLectorClient::celdillaLeida, this, [this](int nFila, int) { onFichasLeidas(nFila, nFila); });
    connect(pLector, &VCThreadLectorClient::celdillasLeidas, this, [this](int nFila1, int, int nFila2, int) { onFichasLeidas(nFila1, nFila2); });
    pLista->StartThreadLectorFichas();
}

// It comes from the reader: the list may be shorter by now.
void VCListProModel::onFichasLeidas(int nPrimera, int nUltima)
{
    // If rows 20 to 39 were read but 30 remain, 20 to 29 are announced. If only 10 remain the last
    // row becomes 9, the range is empty and nothing is sent.
    nUltima = qMin(nUltima, rowCount() - 1);
    if (nPrimera <= nUltima)
        emit dataChanged(index(nPrimera, 0), index(nUltima, 0));
}

void VCListProModel::SetIconoVacio(QIcon const &icono) { m_iconoVacio = icono; }

int VCListProModel::rowCount(QModelIndex const &parent) const
{
    // Records have no children, so a valid parent gives 0, as does a model without a list.
    return m_pLista && !parent.isValid() ? int(m_pLista->GetTabladir().GetCuenta()) : 0;
}

unsigned int VCListProModel::GetDir(QModelIndex const &index) const
{
    // The index may be older than the list, so its row is checked against the current count.
    return index.isValid() && index.row() < rowCount() ? m_pLista->GetTabladir().GetDir(unsigned(index.row())) : 0;
}

VCFicha *VCListProModel::GetFicha(QModelIndex const &index) const
{
    const unsigned int nDir = GetDir(index);
    return nDir && m_pLista->LeerFicha(nDir) ? m_pLista->GetFicha() : nullptr;
}

QVariant VCListProModel::data(QModelIndex const &index, int nRole) const
{
    // Views ask while they paint: a box for each record that a lost server owes would never end.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    const bool bIcono = nRole == Qt::DecorationRole && m_campoIcono.EsValido();
    if ((nRole != Qt::DisplayRole && !bIcono) || !index.isValid() || index.column() != 0)
        return QVariant();
    // This also loads the row's record into the list. The formula below takes no row and depends
    // on it.
    const bool bLeida = GetFicha(index);
    if (bIcono)
        return ConstruirIcono(bLeida ? m_campoIcono.GetImagen(*m_pLista, index.row(), 0) : QImage());
    if (!bLeida)
        return QVariant();
    return m_szCampo.isEmpty() ? m_pLista->CalcularFormula(m_formula).GetTexto() : m_campo.GetTexto(*m_pLista, index.row(), 0);
}

QIcon VCListProModel::ConstruirIcono(QImage imagen) const
{
    // Covers records without a picture and those that couldn't be read. The icon set for this
    // comes first, otherwise the standard one for drawings.
    if (imagen.isNull()) {
        if (!m_iconoVacio.isNull())
            return m_iconoVacio;
        QString szIcono;
        VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Dibujo, szIcono, 0);
        return QIcon(szIcono);
    }
    if (m_iconoVacio.isNull())
        return QIcon(QPixmap::fromImage(imagen));
    // Pictures take the size of the empty icon so that texts line up. Larger ones are reduced in
    // proportion and smaller ones only centred: for 16 x 16, a 64 x 32 picture becomes 16 x 8 and
    // is drawn at (0, 4), while a 10 x 10 one stays as it is at (3, 3).
    const QSize size = m_iconoVacio.availableSizes().value(0, QSize(16, 16));
    if (imagen.size() == size)
        return QIcon(QPixmap::fromImage(imagen));
    if (imagen.width() > size.width() || imagen.height() > size.height())
        imagen = imagen.scaled(size, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    QPixmap lienzo(size);
    // A new pixmap has undefined contents, so the margins must be cleared.
    lienzo.fill(Qt::transparent);
    QPainter(&lienzo).drawImage((size.width() - imagen.width()) / 2, (size.height() - imagen.height()) / 2, imagen);
    return QIcon(lienzo);
}

// --- Changes of the list -----------------------------------------------------------------------------------------------

template <typename Cambio> void VCListProModel::Cambia(Cambio cambio)
{
    // Many rows may move at once, so views are told to start afresh, which costs them their
    // selection. Without a list only the reset takes place.
    beginResetModel();
    if (m_pLista)
        cambio(*m_pLista);
    endResetModel();
}

void VCListProModel::Reset()
{
    Cambia([](VCProcesadorListaClient &) {});
}

void VCListProModel::SetTabladir(VCTabladir *pTabladir, bool bOrdenar)
{
    Cambia([&](VCProcesadorListaClient &lista) {
        lista.SetTabladir(pTabladir);
        // Sorting needs a field path. A list shown through a formula keeps the order it came in.
        if (bOrdenar && !m_szCampo.isEmpty())
            lista.Ordenar(m_szCampo, false, nullptr);
    });
}

void VCListProModel::AddTabladir(VCTabladir *pTabladir)
{
    Cambia([&](VCProcesadorListaClient &lista) { lista.Anadir(*pTabladir, false); });
}

void VCListProModel::RemoveTabladir(VCTabladir *pTabladir)
{
    Cambia([&](VCProcesadorListaClient &lista) { lista.Quitar(*pTabladir); });
}

void VCListProModel::CruzarTabladir(VCTabladir *pTabladir)
{
    Cambia([&](VCProcesadorListaClient &lista) { lista.Cruzar(*pTabladir); });
}

unsigned int VCListProModel::AddDir(unsigned int nDir)
{
    // Needs a list, so Init must have been called.
    VCTabladir &tabladir = *m_pLista->GetPropietario()->m_pTabladir;
    if (!nDir || tabladir.LocalizarDir(nDir) != VCTabladir::NoEsta)
        return VCTabladir::NoEsta;
    // Qt must know the row before it is inserted, so this has to predict where the list will put
    // the record: its sorted place, or the end. In an unsorted list of 3 records that is row 3.
    const int nFila = int(tabladir.EsOrdenada() ? tabladir.BuscarPosInsertSort(nDir) : tabladir.GetCuenta());
    beginInsertRows(QModelIndex(), nFila, nFila);
    const unsigned int nPosicion = m_pLista->AddDir(nDir);
    endInsertRows();
    return nPosicion;
}

bool VCListProModel::RemoveAt(unsigned int nPosicion)
{
    // This also rejects the value with all bits set that AddDir returns when it adds nothing.
    if (nPosicion >= unsigned(rowCount()))
        return false;
    beginRemoveRows(QModelIndex(), int(nPosicion), int(nPosicion));
    m_pLista->RemoveDirAt(nPosicion, 1);
    endRemoveRows();
    return true;
}
