// Compares map objects with a plain tree of QVector<QVariant> that contains the same values.
#include "boxes/vcmapcaja.h"
#include "flujo.h"
#include "medida.h"
#include "model/vcmapobjeto.h"
#include <QGuiApplication>
#include <QVariant>
#include <malloc.h>
#include <memory>

// Sets the flag in the constructor, so it already holds when the first object is created or
// loaded.
struct CajaBloqueada : VCMapCaja
{
    CajaBloqueada() { m_bBloqueada = true; }
};

// A node owns its children and deletes them with itself, down to the leaves. Copying a node would
// give the same children two owners, so nodes are only passed by reference or pointer.
struct Plano
{
    QVector<QVariant> valores;
    QVector<Plano *> hijos;
    ~Plano() { qDeleteAll(hijos); }
};

// Writes the values, the number of children and then each child in full. Carga() has to read in
// exactly this order and take the number as the same type, int.
static void Guarda(QDataStream &flujo, Plano const &plano)
{
    flujo << plano.valores << plano.hijos.size();
    for (Plano const *pHijo : plano.hijos)
        Guarda(flujo, *pHijo);
}

static void Carga(QDataStream &flujo, Plano &plano)
{
    int nHijos = 0;
    flujo >> plano.valores >> nHijos;
    for (int i = 0; i < nHijos; i++) {
        // The new node joins its parent before it is filled, so it already has an owner while its
        // own children are read.
        plano.hijos.append(new Plano);
        Carga(flujo, *plano.hijos.last());
    }
}

// Creates nTablas tables with nCampos fields each; 2000 and 50 give 100,000 fields besides the
// tables.
static void Llena(VCMapCaja &caja, int nTablas, int nCampos)
{
    for (int i = 0; i < nTablas; i++) {
        VCMapObjeto *pTabla = caja.NewObjeto(EMITipoMapObjeto::Tabla);
        for (int n = 0; n < nCampos; n++)
            pTabla->NewObjeto(EMITipoMapObjeto::Campo)->SetNombre(QStringLiteral("Nombre del campo %1").arg(n));
    }
}

// Copies the values of a map object as plain Qt values.
static void Copia(VCMapObjeto const &objeto, Plano &plano)
{
    plano.valores << objeto.GetIdentificador().GetBytes() << objeto.GetNombre() << objeto.GetEstilos() << objeto.GetComentarios();
    // The number of properties depends on the type of the object, so tables and fields get value
    // lists of different lengths.
    for (int i = 0; i < VCMapObjeto::GetNumeroPropiedades(objeto.GetTipo()); i++)
        plano.valores << objeto.variantDataPropiedad(i);
    QList<VCMapObjeto const *> campos;
    objeto.GetObjetos(EMITipoMapObjeto::Campo, campos);
    for (VCMapObjeto const *pCampo : campos) {
        plano.hijos.append(new Plano);
        Copia(*pCampo, *plano.hijos.last());
    }
}

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    QGuiApplication app(argc, argv);
    const int nTablas = 2000, nCampos = 50;

    CajaBloqueada caja;
    Llena(caja, nTablas, nCampos);
    // The root has no values of its own and stands for the box; its children are the tables.
    Plano plano;
    QList<VCMapObjeto const *> tablas;
    caja.GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    for (VCMapObjeto const *pTabla : tablas) {
        plano.hijos.append(new Plano);
        Copia(*pTabla, *plano.hijos.last());
    }
    QByteArray imagen, imagenPlana;
    // Naming the class in the call runs its own SaveBinary(), even if a derived class overrides
    // it. The image is emptied first, so it holds just one save when the loading tests use it.
    const auto guarda = [&] { imagen.clear(); VCFlujo f(&imagen, QIODevice::WriteOnly); caja.VCContenedorMapObjetos::SaveBinary(f); };
    const auto guardaPlano = [&] { imagenPlana.clear(); VCFlujo f(&imagenPlana, QIODevice::WriteOnly); Guarda(f, plano); };
    Muestra("100,000 objects saved / plain tree of values", MideRazon(guarda, guardaPlano), 3);

    std::unique_ptr<CajaBloqueada> pCaja;
    std::unique_ptr<Plano> pPlano;
    const auto carga = [&] { pCaja = std::make_unique<CajaBloqueada>(); VCFlujo f(imagen); pCaja->VCContenedorMapObjetos::LoadBinary(f); };
    const auto cargaPlano = [&] { pPlano = std::make_unique<Plano>(); VCFlujo f(imagenPlana); Carga(f, *pPlano); };
    // Loads once before measuring, so that every measured round also destroys the tree of the
    // round before, on both sides.
    carga(); cargaPlano();
    Muestra("100,000 objects loaded / plain tree of values", MideRazon(carga, cargaPlano), 3);

    const auto enUso = [] { return double(mallinfo2().uordblks); };
    // Both trees must be gone before the first reading. Otherwise loading would free the old tree
    // as it builds the new one, and the difference would come out near zero.
    pCaja.reset(); pPlano.reset();
    double dAntes = enUso(); carga(); const double dNuestra = enUso() - dAntes;
    dAntes = enUso(); cargaPlano(); const double dPlana = enUso() - dAntes;
    Muestra("memory of 100,000 fields / plain tree of values", dNuestra / dPlana, 1);

    // Compares loading 100,000 objects with loading 50,000.
    const auto imagenDe = [](int nObjetos) {
        CajaBloqueada c;
        Llena(c, nObjetos / nCampos, nCampos);
        QByteArray datos;
        VCFlujo f(&datos, QIODevice::WriteOnly);
        c.VCContenedorMapObjetos::SaveBinary(f);
        return datos;
    };
    const QByteArray una = imagenDe(50000), doble = imagenDe(100000);
    // Keeps only a reference to the image, so it must be given a variable that lives on, not a
    // temporary.
    const auto cargaDe = [](QByteArray const &datos) { return [&datos] { CajaBloqueada c; VCFlujo f(datos); c.VCContenedorMapObjetos::LoadBinary(f); }; };
    Muestra("loading: twice the size", MideRazon(cargaDe(doble), cargaDe(una)), 2.5);
    // The box dies at the end of each round, so the time covers deleting the children as well as
    // making them.
    const auto crea = [](int nHijos) { return [nHijos] { CajaBloqueada c; VCMapObjeto *p = c.NewObjeto(EMITipoMapObjeto::Proceso); for (int i = 0; i < nHijos; i++) p->NewObjeto(EMITipoMapObjeto::Instruccion); }; };
    Muestra("numbered children made and deleted: twice as many", MideRazon(crea(40000), crea(20000)), 2.5);
    return 0;
}
