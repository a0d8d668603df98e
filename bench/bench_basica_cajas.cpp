// Measures how fast boxes find objects by reference, and how times grow with the number of objects in a box.
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "medida.h"
#include "model/values/vcidentificadorref.h"
#include "model/vcmapobjeto.h"
#include <QGuiApplication>
#include <QHash>

static constexpr auto Tabla = EMITipoMapObjeto::Tabla;

// Divides the time for 2n objects by the time for n. Work that grows in step with the number gives
// about 2, and work that grows with its square gives about 4, so a limit of 2.5 tells them apart.
static double Crecimiento(std::function<void(int)> const &trabajo, int n)
{
    return MideRazon([&] { trabajo(2 * n); }, [&] { trabajo(n); });
}

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QGuiApplication app(argc, argv);
    constexpr int nTablas = 1000, nBusquedas = 1000000;
    // With these five, the box searched below is one of six.
    for (int i = 0; i < 5; i++)
        GetEstibador()->NewCajaDatos();
    VCMapCajaDatos *pCaja = GetEstibador()->NewCajaDatos();
    QVector<VCIdentificadorRef> ids;
    QHash<QByteArray, void *> rival;
    for (int i = 0; i < nTablas; i++) {
        VCMapObjeto *pTabla = pCaja->NewObjeto(Tabla);
        ids.append(pTabla->GetFullID());
        rival.insert(ids.last().GetBytes(), pTabla);
    }
    quintptr nSuma = 0;
    // One side adds the addresses found and the other subtracts them. The sum may wrap around,
    // which is well defined for an unsigned type.
    Muestra("1,000,000 objects found by reference / QHash", MideRazon(
        [&] { for (int i = 0; i < nBusquedas; i++) nSuma += quintptr(GetEstibador()->GetObjeto(Tabla, ids.at(i % nTablas))); },
        [&] { for (int i = 0; i < nBusquedas; i++) nSuma -= quintptr(rival.value(ids.at(i % nTablas).GetBytes())); }), 5);

    const auto Llena = [](VCMapCajaDatos &caja, int n) {
        caja.m_bBloqueada = true;
        for (int i = 0; i < n; i++)
            caja.NewObjeto(Tabla);
    };
    Muestra("objects created and deleted one by one: n to 2n", Crecimiento([&](int n) {
        VCMapCajaDatos caja;
        Llena(caja, n);
        caja.DeleteAllObjetos(Tabla);
    }, 5000), 2.5);
    Muestra("objects without a folder filed: n to 2n", Crecimiento([&](int n) {
        VCMapCajaDatos caja;
        Llena(caja, n);
        // Empties the project folder after the objects are made, so that the next call finds all n
        // of them without a place.
        caja.m_carpetaProyecto.DeleteAllItems();
        caja.AseguraAllObjetosEnProyecto();
    }, 5000), 2.5);
    // Reading the sum here keeps the compiler from dropping the searches.
    return nSuma == 1;
}
