#include "boxes/vcmapestibador.h"
#include "catalogue/campo.h"
#include "catalogue/esquema.h"
#include "catalogue/esquemaitem.h"
#include "catalogue/historico.h"
#include "catalogue/reglas.h"
#include <QVarLengthArray>
#include <algorithm>
#include <utility>
#include <vector>

// Links run both ways, so most walks through a schema end where they can't go on. This one reads the links of each
// table once and only enters tables from which the goal can still be reached.
class VCBuscadorSendas
{
public:
    VCBuscadorSendas(VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> const &disponibles)
        : m_pDestino(pDestino)
    {
        m_tablas.reserve(disponibles.size() + 1);
        for (VCMapObjeto const *pTabla : disponibles)
            m_tablas.push_back({pTabla});
        m_tablas.push_back({pOrigen});
        std::sort(m_tablas.begin(), m_tablas.end(), [](Tabla const &a, Tabla const &b) { return a.pTabla < b.pTabla; });
        m_nOrigen = GetNumero(pOrigen);
        m_porLeer.append(m_nOrigen);
        while (!m_porLeer.isEmpty())                       // only what the walk can come to
            LeeEnlaces(m_porLeer.takeLast());
    }

    void Busca(QList<VCSenda> &sendas, VCSenda &senda)
    {
        Visita(m_nOrigen, sendas, senda);
    }

private:
    static constexpr int Ninguna = -1;
    static constexpr int Destino = -2;
    using Numeros = QVarLengthArray<int, 64>;
    struct Enlace
    {
        VCMapObjeto const *pEnlace;
        int nDe, nA;                                       // places in m_tablas
        int nOtroHacia;                                    // next link to the same table
    };
    struct Tabla
    {
        VCMapObjeto const *pTabla;
        int nPrimero = 0, nFin = 0;                        // its links in m_enlaces, once read
        int nHacia = Ninguna;                              // first link to it
        bool bLeida = false;
        bool bEnSenda = false;
    };

    int GetNumero(VCMapObjeto const *pTabla) const
    {
        const auto it = std::lower_bound(m_tablas.begin(), m_tablas.end(), pTabla,
                                         [](Tabla const &tabla, VCMapObjeto const *p) { return tabla.pTabla < p; });
        return it != m_tablas.end() && it->pTabla == pTabla ? int(it - m_tablas.begin()) : Ninguna;
    }

    void AddEnlace(int nDe, VCMapObjeto const *pEnlace, VCMapObjeto const *pEnlazada)
    {
        if (!pEnlazada)
            return;
        const int nA = pEnlazada == m_pDestino ? Destino : GetNumero(pEnlazada);
        if (nA == Ninguna)
            return;
        int &nHacia = nA == Destino ? m_nHaciaDestino : m_tablas[nA].nHacia;
        m_enlaces.push_back({pEnlace, nDe, nA, std::exchange(nHacia, int(m_enlaces.size()))});
        if (nA != Destino && !m_tablas[nA].bLeida)
            m_porLeer.append(nA);
    }

    void LeeEnlaces(int nTabla)
    {
        using E = EMITipoCampoPuntero;
        Tabla &tabla = m_tablas[nTabla];
        if (std::exchange(tabla.bLeida, true))
            return;
        tabla.nPrimero = int(m_enlaces.size());
        if (VCContenedorMapObjetos::Sublista const *pCampos = tabla.pTabla->GetSublista(EMITipoMapObjeto::Campo)) {
            for (VCMapObjeto const *pCampo : *pCampos) {
                if (EnMascara(int(GetTipoCampoPuntero(pCampo)), Mascara(E::Maestro, E::IndirectoReal, E::IndirectoVirtual)))
                    AddEnlace(nTabla, pCampo, GetMapTablaEnlazada(pCampo));
            }
        }
        if (VCContenedorMapObjetos::Subcaja const *pPlurales = tabla.pTabla->GetSubcaja(EMITipoMapObjeto::Historico)) {
            for (VCMapObjeto const *pPlural : *pPlurales)
                AddEnlace(nTabla, pPlural, GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaHistorico(pPlural)));
        }
        tabla.nFin = int(m_enlaces.size());
    }

    // Marks the tables from which the goal can be reached without those that the path has used.
    void MarcaLasQueLlegan(QVarLengthArray<bool, 64> &llegan) const
    {
        Numeros porVer;
        const auto anota = [&](int nEnlace) {
            for (; nEnlace != Ninguna; nEnlace = m_enlaces[nEnlace].nOtroHacia) {
                const int n = m_enlaces[nEnlace].nDe;
                if (!llegan[n] && !m_tablas[n].bEnSenda) {
                    llegan[n] = true;
                    porVer.append(n);
                }
            }
        };
        for (anota(m_nHaciaDestino); !porVer.isEmpty();) {
            const int n = porVer.last();
            porVer.removeLast();
            anota(m_tablas[n].nHacia);
        }
    }

    void Visita(int nTabla, QList<VCSenda> &sendas, VCSenda &senda)
    {
        m_tablas[nTabla].bEnSenda = true;
        QVarLengthArray<bool, 64> llegan(int(m_tablas.size()));
        std::fill(llegan.begin(), llegan.end(), false);
        MarcaLasQueLlegan(llegan);
        for (int i = m_tablas[nTabla].nPrimero; i < m_tablas[nTabla].nFin; i++) {
            const int nA = m_enlaces[i].nA;
            if (nA != Destino && !llegan[nA])
                continue;
            senda.append(m_enlaces[i].pEnlace);
            if (nA == Destino)
                sendas.append(senda);
            else
                Visita(nA, sendas, senda);
            senda.removeLast();
        }
        m_tablas[nTabla].bEnSenda = false;
    }

    VCMapObjeto const *m_pDestino;
    int m_nOrigen;
    int m_nHaciaDestino = Ninguna;                         // first link to the goal
    std::vector<Tabla> m_tablas;                           // by address
    std::vector<Enlace> m_enlaces;
    QVector<int> m_porLeer;
};

void BuscaSenda(VCMapObjeto const *pTabla, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> &disponibles,
                QList<VCSenda> &sendas, VCSenda &senda)
{
    disponibles.removeAll(pTabla);
    VCBuscadorSendas(pTabla, pDestino, disponibles).Busca(sendas, senda);
    disponibles.append(pTabla);
}

int GetSendaEntreTablas(VCMapObjeto const *pEsquema, VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino, QList<VCSenda> &sendas)
{
    QList<VCMapObjeto const *> disponibles;
    if (VCContenedorMapObjetos::Sublista const *pItems = pEsquema->GetSublista(EMITipoMapObjeto::EsquemaItem)) {
        for (VCMapObjeto const *pItem : *pItems) {
            VCMapObjeto const *pTabla = GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla
                ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaEsquemaItem(pItem)) : nullptr;
            if (pTabla && !disponibles.contains(pTabla))
                disponibles.append(pTabla);
        }
    }
    VCSenda senda;
    BuscaSenda(pOrigen, pDestino, disponibles, sendas, senda);
    return sendas.size();
}
