// Measures the property grid with a large solution: selecting an object, opening the editor of a row, changing its value.
#include "catalogue/frames/action.h"
#include "frame/vcentorno.h"
#include "frame/vchistorial.h"
#include "frame/vcsolucionabierta.h"
#include "frame/vcventanaentorno.h"
#include "medida.h"
#include "properties/sheet/valorpropiedad.h"
#include "properties/sheet/vcmapobjetopropertytreeview.h"
#include "soluciongrande.h"
#include <QTemporaryDir>

using T = EMITipoMapObjeto;

// Times each object in three steps: choosing it, opening the editor of each row, and changing one
// value. The change is undone, so the next object starts from the same solution.
static void MideRejilla(VCVentanaEntorno &v, SolucionGrande const &solucion)
{
    auto *pRejilla = v.findChild<VCMapObjetoPropertyTreeView *>();
    QAbstractItemModel *pModel = pRejilla->model();
    // Looks for the property by its name among the rows of the first branch, and returns the cell
    // with its value in column 1. If there is no such row, value(0) gives an invalid index, and so
    // does its sibling.
    const auto celda = [pModel](QString const &szPropiedad) {
        const QModelIndex primera = pModel->index(0, 0, pModel->index(0, 0));
        return pModel->match(primera, Qt::DisplayRole, szPropiedad, 1, Qt::MatchExactly).value(0).siblingAtColumn(1);
    };
    // nLimite applies to the change and its undo; choosing and opening editors keep a limit of
    // 100.
    const auto mide = [&](char const *pszQue, VCMapObjeto *pObjeto, QString const &szPropiedad, QVariant const &valor, int nLimite = 100) {
        v.AbreObjeto(pObjeto->GetObjetoPrincipal());
        // Clears the choice first, so that choosing the object is a real change and the grid has
        // to be filled.
        v.SetObjetoActual(nullptr);
        QCoreApplication::processEvents();
        Muestra(QByteArray(pszQue) + ": chosen, ms", Milisegundos([&] { v.SetObjetoActual(pObjeto); }), 100);
        pRejilla->setFocus();
        double dPeor = 0;
        for (int n = 0; n < pModel->rowCount(pModel->index(0, 0)); n++)
            dPeor = qMax(dPeor, Milisegundos([&] { pRejilla->setCurrentIndex(pModel->index(n, 1, pModel->index(0, 0))); }));
        Muestra("    the slowest of its editors opened", dPeor, 100);
        // Setting a value through an invalid index would do nothing and look fast.
        if (!celda(szPropiedad).isValid())
            qFatal("no row %s", qPrintable(szPropiedad));
        pRejilla->setCurrentIndex(celda(szPropiedad));
        // Looks the cell up again, because an index kept from before may no longer be valid. The
        // search is part of the time.
        Muestra("    changed: " + szPropiedad.toUtf8(), Milisegundos([&] { pModel->setData(celda(szPropiedad), valor); }), nLimite);
        Muestra("    undone", Milisegundos([&] { v.GetHistorial().Deshacer(); }), nLimite);
    };
    VCMapObjeto *pAction = solucion.pAplicacion->NewObjeto(T::Action);
    // The command is set before the action is shown, because the row \"Objeto 1\" is changed
    // later.
    SetComandoAction(pAction, EMIComandoAction::DispararObjetos);
    VCMapObjeto *pTabla = solucion.tablas.at(100), *pFormulario = solucion.formularios.at(77);

    mide("a control", pFormulario->GetSublista(T::Control)->last(), QStringLiteral("Ancho"), 200);
    // The types of the program itself travel in a QVariant through fromValue; plain numbers and
    // texts convert by themselves.
    mide("a form", pFormulario, QStringLiteral("Tabla asociada"), QVariant::fromValue(pTabla->GetFullID()));
    mide("a field", pTabla->GetSublista(T::Campo)->at(5), QStringLiteral("Longitud"), 77);
    mide("a process of 5,000 lines", solucion.pLargo, QStringLiteral("Comentarios"), QStringLiteral("otro"));
    mide("its last line", solucion.pLargo->GetSublista(T::Instruccion)->last(), QStringLiteral("Comentarios"), QStringLiteral("otro"));
    mide("an action, with 500 processes to choose from", pAction, QStringLiteral("Objeto 1"), QVariant::fromValue(GetIdTotal(pFormulario)));
    // Gets 1000 ms instead of 100 for the new name and for its undo.
    mide("a table", pTabla, QStringLiteral("Identificador"), QVariant::fromValue(VCIdentificadorPrimario("OTRA")), 1000);
}

int main(int argc, char **argv)
{
    const QTemporaryDir casa;
    qputenv("HOME", casa.path().toLocal8Bit());
    qputenv("QT_QPA_PLATFORM", "offscreen");
    VCEntorno::PreparaProceso();
    QApplication aplicacion(argc, argv);
    VCEntorno entorno;
    entorno.m_app.SetCurrentLocale(QLocale(QLocale::Spanish), false);    // the rows are searched by their Spanish names
    VCSitio *pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("Grande"), false, QString());
    // Stays alive until the end, because the projects aren't dropped from memory here and the
    // measurements use its pointers.
    const SolucionGrande solucion(pSitio);
    GetEstibador()->SaveAllCajasModificadas(false);
    entorno.m_pVentana->GetSolucion().Abre(pSitio);
    // A fixed size makes the grid show the same rows in each run.
    entorno.m_pVentana->resize(1400, 860);
    MideRejilla(*entorno.m_pVentana, solucion);
}
