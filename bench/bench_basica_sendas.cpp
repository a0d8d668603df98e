// Compares the search for paths between two tables with trying every link from every table.
#include "../tests/libZeltBasica/catalogue/solucionprueba.h"
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "catalogue/dictionary/historico.h"
#include "medida.h"
#include <QApplication>

// Checks that GetSendaEntreTablas finds as many paths between two tables as an exhaustive walk
// does, and compares their times. The walk goes depth first from the origin: a link is put on the
// shared path senda, the path is copied to sendas when it reaches the destination, and the link is
// taken off again on the way back. main builds a scheme of 30 tables and adds links in three
// stages with a call of Mide after each, so a later measurement also sees the earlier links.
static void PruebaTodo(VCMapObjeto const *pTabla, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> &disponibles,
                       QList<VCSenda> &sendas, VCSenda &senda)
{
    // A table is out of the list while the path runs through it and comes back at the end of the
    // call. So no path passes a table twice, but another path can still use it. Its place in the
    // list changes, which is harmless because only membership is asked.
    disponibles.removeAll(pTabla);
    const auto sigue = [&](VCMapObjeto const *pEnlace, VCMapObjeto const *pEnlazada) {
        senda.append(pEnlace);
        if (pEnlazada == pDestino)
            sendas.append(senda);
        else if (disponibles.contains(pEnlazada))
            PruebaTodo(pEnlazada, pDestino, disponibles, sendas, senda);
        senda.removeLast();
    };
    for (VCMapObjeto const *pCampo : *pTabla->GetSublista(EMITipoMapObjeto::Campo)) {
        if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro)
            sigue(pCampo, GetMapTablaEnlazada(pCampo));
    }
    // Pointers lead to the master; these entries lead back to the tables that point here, so a
    // link can be walked from both ends. The sublist may be missing, hence the test.
    if (VCContenedorMapObjetos::Subcaja const *pPlurales = pTabla->GetSubcaja(EMITipoMapObjeto::Historico)) {
        for (VCMapObjeto const *pPlural : *pPlurales)
            sigue(pPlural, GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaHistorico(pPlural)));
    }
    disponibles.append(pTabla);
}

static void Mide(char const *pszNombre, VCMapObjeto const *pEsquema, VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino, int nVueltas)
{
    int nSendas = 0, nTodas = 0;
    const double dRazon = MideRazon(
        [&] {
            for (int i = 0; i < nVueltas; i++) {
                QList<VCSenda> sendas;
                nSendas = GetSendaEntreTablas(pEsquema, pOrigen, pDestino, sendas);
            }
        },
        [&] {
            for (int i = 0; i < nVueltas; i++) {
                QList<VCMapObjeto const *> disponibles;
                for (VCMapObjeto const *pItem : *pEsquema->GetSublista(EMITipoMapObjeto::EsquemaItem)) {
                    VCMapObjeto const *pTabla = GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Tabla
                        ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaEsquemaItem(pItem)) : nullptr;
                    if (pTabla && !disponibles.contains(pTabla))
                        disponibles.append(pTabla);
                }
                QList<VCSenda> sendas;
                VCSenda senda;
                PruebaTodo(pOrigen, pDestino, disponibles, sendas, senda);
                nTodas = sendas.size();
            }
        });
    Muestra(pszNombre, dRazon, 1.5);
    // Only the number of paths is compared, not the links in them.
    if (nSendas != nTodas)
        qFatal("%d paths instead of %d", nSendas, nTodas);
}

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    SolucionPrueba solucion;
    VCMapObjeto *pEsquema = solucion.Nuevo(EMITipoMapObjeto::Esquema);
    QList<VCMapObjeto *> tablas;
    for (int i = 0; i < 30; i++) {
        tablas.append(solucion.Tabla("T"));
        SolucionPrueba::Campo(tablas.last(), "NOMBRE", EMITipoCampo::AlfaUTF16);
        VCMapObjeto *pItem = pEsquema->NewObjeto(EMITipoMapObjeto::EsquemaItem);
        SetTipoEsquemaItem(pItem, EMITipoEsquemaItem::Tabla);
        SetTablaEsquemaItem(pItem, tablas.last()->GetFullID());
    }
    // Both halves of a link are needed: the pointer field in nTabla and the entry in nMaestro that
    // names nTabla. With one of them missing, the walk could cross the link in one direction only.
    const auto enlaza = [&](int nTabla, int nMaestro) {
        SolucionPrueba::Puntero(tablas[nTabla], tablas[nMaestro]);
        tablas[nMaestro]->NewObjetoAuto(EMITipoMapObjeto::Historico)->SetDataPropiedadOnly(FilaHistorico::TablaEnlazada, tablas[nTabla]->GetFullID());
    };
    enlaza(0, 1);
    Mide("paths, one link / trying everything", pEsquema, tablas[0], tablas[1], 20000);
    // Table i hangs from table i / 2, so 29 climbs over 14, 7 and 3 to 1, and 16 is reached from
    // there over 2, 4 and 8: a single path of eight links.
    for (int i = 2; i < 30; i++)
        enlaza(i, i / 2);
    Mide("paths, a tree of 30 tables / trying everything", pEsquema, tablas[29], tablas[16], 5000);
    for (int i = 20; i < 27; i++) {                        // tables linked to each other, but not on the path
        for (int j = 20; j < i; j++)
            enlaza(i, j);
    }
    // The exhaustive walk tries the orders in which the linked tables can be visited, and their
    // number explodes, so one round replaces the thousands used above.
    Mide("paths beside a crowd of 7 tables / trying everything", pEsquema, tablas[29], tablas[16], 1);
    return 0;
}
