/*
 * Maps the places of a list to the cells of a grid and back, and passes changes of the list on
 * through Cambia(). Place n is in line n % m_nLineas, and n / m_nLineas counts the full rows, or
 * columns if horizontal, before it. The divisions need m_nLineas to be at least 1. Cells behind
 * the last record exist for the view but have no place, so cells are checked with GetPundir()
 * before a record is looked up.
 */
#include "vcmodelodecasillas.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include <QItemSelection>
#include <vector>

int VCModeloDeCasillas::GetCeldas(QModelIndex const &parent, bool bFijas) const
{
    if (!m_pLista || parent.isValid())
        return 0;
    // Rounds up: 10 records in 4 columns need (10 + 3) / 4 = 3 rows, and the last 2 cells stay
    // without a record.
    return bFijas ? m_nLineas : (GetCuenta() + m_nLineas - 1) / m_nLineas;
}

int VCModeloDeCasillas::GetLugar(QModelIndex const &index) const
{
    return m_bHorizontal ? index.column() * m_nLineas + index.row() : index.row() * m_nLineas + index.column();
}

unsigned int VCModeloDeCasillas::GetPundir(QModelIndex const &index) const
{
    return index.isValid() && GetLugar(index) < GetCuenta() ? unsigned(GetLugar(index)) : VCTabladir::NoEsta;
}

QModelIndex VCModeloDeCasillas::GetIndex(unsigned int nPosicion) const
{
    if (nPosicion >= unsigned(GetCuenta()))
        return QModelIndex();
    // With 4 lines, place 9 gives nTanda 2 and nLinea 1: row 2, column 1, or row 1, column 2 if
    // horizontal.
    const int nTanda = int(nPosicion) / m_nLineas, nLinea = int(nPosicion) % m_nLineas;
    return m_bHorizontal ? index(nLinea, nTanda) : index(nTanda, nLinea);
}

bool VCModeloDeCasillas::GetFichas(QItemSelection const &celdas, VCTabladir &tabladir) const
{
    // The set returns the records in list order, whatever the order of selection. Cells without a
    // record share one value, so a single erase removes them.
    std::set<unsigned int> lugares;
    for (QModelIndex const &celda : celdas.indexes())
        lugares.insert(GetPundir(celda));
    lugares.erase(VCTabladir::NoEsta);
    tabladir.LiberarAllBloques();
    for (const unsigned int n : lugares)
        tabladir.Add(m_pLista->GetTabladir().GetDir(n));
    return !lugares.empty();
}

QItemSelection VCModeloDeCasillas::GetCeldasDe(VCTabladir const &tabladir) const
{
    std::vector<bool> elegidas(size_t(GetCuenta() + m_nLineas));             // more than records, to end the last ranges
    for (const unsigned int nDir : tabladir) {
        // Records that aren't in this list are skipped.
        if (const int nLugar = Localiza(nDir); nLugar >= 0)
            elegidas[size_t(nLugar)] = true;
    }
    QItemSelection celdas;
    const unsigned int nPaso = unsigned(m_nLineas);
    for (unsigned int nLinea = 0; nLinea < nPaso; nLinea++) {
        for (unsigned int n = nLinea, nPrimera = n; n < elegidas.size(); n += nPaso) {
            if (elegidas[n])
                continue;
            // Both are equal if no range is open; n - nPaso could then be below zero.
            if (nPrimera < n)
                celdas.select(GetIndex(nPrimera), GetIndex(n - nPaso));
            nPrimera = n + nPaso;
        }
    }
    return celdas;
}

// Repaints the complete rows or columns that contain these places.
void VCModeloDeCasillas::PintaFilas(int nPrimera, int nUltima)
{
    nUltima = qMin(nUltima, GetCuenta() - 1);
    if (nPrimera < 0 || nPrimera > nUltima)
        return;
    const int nDesde = nPrimera / m_nLineas, nHasta = nUltima / m_nLineas;
    if (m_bHorizontal)
        emit dataChanged(index(0, nDesde), index(m_nLineas - 1, nHasta));
    else
        emit dataChanged(index(nDesde, 0), index(nHasta, m_nLineas - 1));
}

// --- Changes of the list. They reset the model, because all cards behind the change move -------------------------------

unsigned int VCModeloDeCasillas::AddDir(unsigned int nDir)
{
    unsigned int nLugar = VCTabladir::NoEsta;
    // Zero and records already in the list are refused with NoEsta. The lambda fills a local
    // variable, so Cambia() must run it before returning.
    if (nDir && Localiza(nDir) < 0)
        Cambia(VCProcesadorLista::eAdd, [&](VCProcesadorLista &lista) { nLugar = lista.AddDir(nDir); });
    return nLugar;
}

bool VCModeloDeCasillas::RemoveAt(unsigned int nPosicion)
{
    if (nPosicion >= unsigned(GetCuenta()))
        return false;
    Cambia(VCProcesadorLista::eRemove, [&](VCProcesadorLista &lista) { lista.RemoveDirAt(nPosicion, 1); });
    return true;
}

VCProcesadorListaClient *VCModeloDeCasillas::onPartir(unsigned int pundir)
{
    if (!m_pLista)
        return nullptr;
    auto *pResto = new VCProcesadorListaClient(*m_pLista);
    // The records cut off go straight to the new processor, within a single change of this model.
    if (pundir < unsigned(GetCuenta()))
        Cambia(VCProcesadorLista::ePartir, [&](VCProcesadorLista &lista) { pResto->SetTabladir(lista.Partir(pundir)); });
    return pResto;
}
