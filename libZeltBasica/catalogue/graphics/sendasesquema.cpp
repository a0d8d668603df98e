// Finds the paths from one table to another through the tables of a diagram.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/reglas.h"
#include <QHash>
#include <QVarLengthArray>
#include <algorithm>
#include <utility>
#include <vector>

namespace {
// Links lead in both directions, so that most attempts would end in a table without a way to the goal. This search only
// enters tables from which the goal can still be reached. Finding tables by identifier takes most of the time, so each is
// searched only once, and only if it is needed.
class VCBuscadorSendas
{
public:
    explicit VCBuscadorSendas(VCMapObjeto const *pDestino) : m_pDestino(pDestino) {}

    // Set the tables that paths may use: those in a diagram, or single tables.
    void SetEsquema(VCMapObjeto const *pEsquema) { m_pEsquema = pEsquema; }
    void AddTabla(VCMapObjeto const *pTabla) { m_tablas.push_back({pTabla}); }

    void Busca(VCMapObjeto const *pOrigen, QList<VCSenda> &sendas, VCSenda &senda)
    {
        AddTabla(pOrigen);
        const int nOrigen = BuscaNumero(pOrigen);
        m_porLeer.append(nOrigen);
        while (!m_porLeer.isEmpty()) {                     // only tables that can be reached
            const int nTabla = m_porLeer.last();
            m_porLeer.removeLast();
            LeeEnlaces(nTabla);
        }
        Visita(nOrigen, sendas, senda);
    }

private:
    static constexpr int Ninguna = -1;
    static constexpr int Destino = -2;
    using Numeros = QVarLengthArray<int, 64>;
    struct Enlace
    {
        VCMapObjeto const *pEnlace;
        int nDe, nA;                                       // indexes in m_tablas
        int nOtroHacia;                                    // next link to the same table
    };
    struct Tabla
    {
        VCMapObjeto const *pTabla;
        int nPrimero = 0, nFin = 0;                        // range of its links in m_enlaces
        int nHacia = Ninguna;                              // first link to it
        bool bLeida = false;
        bool bEnSenda = false;
    };

    VCMapObjeto const *GetTabla(VCIdentificadorRef const &id)
    {
        const auto it = m_buscadas.constFind(id);
        return it != m_buscadas.constEnd() ? *it : m_buscadas[id] = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, id);
    }

    // Linear search, because diagrams are small. Returns the first number of a table that was added twice.
    int BuscaNumero(VCMapObjeto const *pTabla) const
    {
        const auto it = std::find_if(m_tablas.begin(), m_tablas.end(), [pTabla](Tabla const &tabla) { return tabla.pTabla == pTabla; });
        return it != m_tablas.end() ? int(it - m_tablas.begin()) : Ninguna;
    }

    int GetNumero(VCMapObjeto const *pTabla)
    {
        if (VCMapObjeto const *pEsquema = std::exchange(m_pEsquema, nullptr)) {
            QList<VCMapObjeto const *> items;
            pEsquema->GetObjetos(EMITipoMapObjeto::EsquemaItem, items);
            for (VCMapObjeto const *pItem : qAsConst(items)) {
                VCMapObjeto const *pMostrada = GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla ? GetTabla(GetTablaEsquemaItem(pItem)) : nullptr;
                if (pMostrada)
                    AddTabla(pMostrada);
            }
        }
        return BuscaNumero(pTabla);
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
        if (std::exchange(m_tablas[nTabla].bLeida, true))
            return;
        VCMapObjeto const *pTabla = m_tablas[nTabla].pTabla;
        m_tablas[nTabla].nPrimero = int(m_enlaces.size());
        if (VCContenedorMapObjetos::Sublista const *pCampos = pTabla->GetSublista(EMITipoMapObjeto::Campo)) {
            for (VCMapObjeto const *pCampo : *pCampos) {
                if (EnMascara(int(GetTipoCampoPuntero(pCampo)), Mascara(E::Maestro, E::IndirectoReal, E::IndirectoVirtual)))
                    AddEnlace(nTabla, pCampo, GetTabla(GetIDTablaEnlazada(pCampo)));
            }
        }
        if (VCContenedorMapObjetos::Subcaja const *pPlurales = pTabla->GetSubcaja(EMITipoMapObjeto::Historico)) {
            for (VCMapObjeto const *pPlural : *pPlurales)
                AddEnlace(nTabla, pPlural, GetTabla(GetIDTablaHistorico(pPlural)));
        }
        m_tablas[nTabla].nFin = int(m_enlaces.size());
    }

    // Marks the tables from which the goal can be reached without using tables of the path again.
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
    VCMapObjeto const *m_pEsquema = nullptr;               // null after its tables have been added
    int m_nHaciaDestino = Ninguna;                         // first link to the goal
    std::vector<Tabla> m_tablas;
    std::vector<Enlace> m_enlaces;
    Numeros m_porLeer;
    QHash<VCIdentificadorRef, VCMapObjeto const *> m_buscadas;
};
}

void BuscaSenda(VCMapObjeto const *pTabla, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> &disponibles,
                QList<VCSenda> &sendas, VCSenda &senda)
{
    VCBuscadorSendas buscador(pDestino);
    for (VCMapObjeto const *pDisponible : qAsConst(disponibles))
        buscador.AddTabla(pDisponible);
    buscador.Busca(pTabla, sendas, senda);
    if (!disponibles.contains(pTabla))
        disponibles.append(pTabla);
}

int GetSendaEntreTablas(VCMapObjeto const *pEsquema, VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino, QList<VCSenda> &sendas)
{
    VCBuscadorSendas buscador(pDestino);
    buscador.SetEsquema(pEsquema);
    VCSenda senda;
    buscador.Busca(pOrigen, sendas, senda);
    return sendas.size();
}
