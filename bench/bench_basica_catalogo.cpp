// Compares reading the properties of map objects with reading the members of plain structures.
#include "catalogue/forms/control.h"
#include "medida.h"
#include <QApplication>
#include <memory>
#include <vector>

struct Plano
{
    EMITipoControl eTipo;
    int nAncho;
    QString szMascara;
};

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QApplication app(argc, argv);
    const int nControles = 1000, nVueltas = 2000;
    std::vector<std::unique_ptr<VCMapObjeto>> controles;
    std::vector<std::unique_ptr<Plano>> planos;
    for (int i = 0; i < nControles; i++) {
        // Both sides allocate their elements one by one, so both loops follow a pointer to reach
        // each element.
        controles.push_back(std::make_unique<VCMapObjeto>(nullptr, EMITipoMapObjeto::Control));
        // The remainder keeps the number below NumeroTiposControl, and both sides get the same
        // types in the same order.
        controles.back()->SetDataPropiedadOnly(FilaControl::Tipo, static_cast<signed char>(i % NumeroTiposControl));
        planos.push_back(std::make_unique<Plano>(Plano {EMITipoControl(i % NumeroTiposControl), i, QString()}));
    }

    // Being volatile, the sum has to be written after each pass, so the compiler can't drop the
    // loops. The passes add into a local variable, which keeps that cost out of the inner loop.
    volatile qint64 nSuma = 0;
    // The returned function refers to the container, which must outlive it, but holds its own copy
    // of lee, a parameter that is gone once recorre() returns.
    const auto recorre = [&](auto const &objetos, auto lee) {
        return [&objetos, &nSuma, lee] {
            for (int n = 0; n < nVueltas; n++) {
                qint64 nVuelta = 0;
                for (auto const &pObjeto : objetos)
                    nVuelta += lee(*pObjeto);
                nSuma = nSuma + nVuelta;
            }
        };
    };
    Muestra("enumerated property / member of a structure",
            MideRazon(recorre(controles, [](VCMapObjeto const &control) { return int(GetTipoControl(&control)); }),
                      recorre(planos, [](Plano const &plano) { return int(plano.eTipo); })), 10);
    return 0;
}
