/*
 * Checks how a box keeps its tree of objects: numbering, order, edit lock, modified mark,
 * properties and binary image. Each test fills its own CajaBloqueada, so no state passes between
 * tests. Several checks turn a box into bytes with Imagen, read them with Carga into a second box,
 * and compare the names or bytes.
 */
#include "boxes/vcmapcaja.h"
#include "catalogue/frames/menu.h"
#include "flujo.h"
#include "model/vcmapobjdetabla.h"
#include <QtTest/QTest>

class tst_VCMapObjeto : public QObject
{
    Q_OBJECT
private slots:
    void numeracion();
    void ordenFisico();
    void soloBajoBloqueo();
    void imagenMenuArbol();
    void imagenEntera();
    void imagenesCortadas();
    void identificadorRepetido();
    void automaticos();
    void propiedades();
};

using NoBloqueada = char const *;

// A locked box that stores only its objects, without the other data of a box.
struct CajaBloqueada : VCMapCaja
{
    void SaveBinary(QDataStream &flujo) const override { VCContenedorMapObjetos::SaveBinary(flujo); }
    bool LoadBinary(QDataStream &flujo) override { return VCContenedorMapObjetos::LoadBinary(flujo); }
    // NewObjeto throws in an unlocked box, so the lock must be set before a test can add objects.
    CajaBloqueada() { m_bBloqueada = true; m_szID = "DATOS"; m_szNombre = "Datos generales"; }
};

// The bytes hold all that is saved, so two images also tell whether a call changed the box.
static QByteArray Imagen(VCContenedorMapObjetos const &contenedor)
{
    QByteArray datos;
    VCFlujo flujo(&datos, QIODevice::WriteOnly);
    contenedor.SaveBinary(flujo);
    return datos;
}

// True only if the loader accepts the bytes and uses them all; one that stops early counts as a
// failure.
static bool Carga(VCContenedorMapObjetos &contenedor, QByteArray const &datos)
{
    VCFlujo flujo(datos);
    return contenedor.LoadBinary(flujo) && flujo.atEnd();
}

// GetIDObjetos follows MoverObjeto, so these names also tell the physical order.
static QStringList Nombres(VCContenedorMapObjetos const &contenedor, EMITipoMapObjeto eTipo)
{
    QList<VCIdentificadorPrimario> ids;
    contenedor.GetIDObjetos(eTipo, ids);
    QStringList nombres;
    for (VCIdentificadorPrimario const &id : ids)
        nombres.append(id.GetTexto());
    return nombres;
}

// The first field gets the plain name, later ones a number from 1. A deleted number is free again:
// the next field takes CAMPO1, not CAMPO3. Instructions have bare numbers, so the second one is 2.
void tst_VCMapObjeto::numeracion()
{
    CajaBloqueada caja;
    VCMapObjeto *pTabla = caja.NewObjeto(EMITipoMapObjeto::Tabla);
    for (int i = 0; i < 3; i++)
        pTabla->NewObjeto(EMITipoMapObjeto::Campo);
    QCOMPARE(Nombres(*pTabla, EMITipoMapObjeto::Campo), QStringList({"CAMPO", "CAMPO1", "CAMPO2"}));
    QVERIFY(pTabla->DeleteObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario("CAMPO1")));
    QCOMPARE(pTabla->NewObjeto(EMITipoMapObjeto::Campo)->GetIdentificador().GetTexto(), QString("CAMPO1"));
    VCMapObjeto *pProceso = caja.NewObjeto(EMITipoMapObjeto::Proceso);
    pProceso->NewObjeto(EMITipoMapObjeto::Instruccion);
    QCOMPARE(pProceso->NewObjeto(EMITipoMapObjeto::Instruccion)->GetIdentificador().GetTexto(), QString("2"));
    QVERIFY(!pProceso->SetIdentificador(pProceso->GetIdentificador(), true));
}

void tst_VCMapObjeto::ordenFisico()
{
    CajaBloqueada caja;
    VCMapObjeto *pTabla = caja.NewObjeto(EMITipoMapObjeto::Tabla);
    for (char const *sz : {"A", "B", "C"})
        pTabla->NewObjeto(EMITipoMapObjeto::Campo)->SetIdentificadorOnly(VCIdentificadorPrimario(sz), false);
    // The last argument is the place after the move: A leaves place 0, B and C move up, and A
    // lands at place 2.
    pTabla->MoverObjeto(EMITipoMapObjeto::Campo, 0, 2);
    QCOMPARE(Nombres(*pTabla, EMITipoMapObjeto::Campo), QStringList({"B", "C", "A"}));
    CajaBloqueada otra;
    QVERIFY(Carga(otra, Imagen(caja)));
    QCOMPARE(Nombres(*otra.GetObjeto(EMITipoMapObjeto::Tabla, pTabla->GetIdentificador()), EMITipoMapObjeto::Campo),
             QStringList({"B", "C", "A"}));
}

// Changing a box that isn't locked for editing throws an exception and changes nothing.
void tst_VCMapObjeto::soloBajoBloqueo()
{
    CajaBloqueada caja;
    VCMapObjeto *pMenu = caja.NewObjeto(EMITipoMapObjeto::Menu);
    // The menu must exist before the lock is taken away. This image then shows that no failed call
    // left a partial change.
    const QByteArray antes = Imagen(caja);
    caja.m_bBloqueada = false;
    QVERIFY_EXCEPTION_THROWN(caja.NewObjeto(EMITipoMapObjeto::Menu), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(pMenu->SetComentarios("x"), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(SetEstiloMenu(pMenu, EMIEstiloMenu::Texto), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(pMenu->SetIdentificador(VCIdentificadorPrimario("OTRO"), true), NoBloqueada);
    QVERIFY_EXCEPTION_THROWN(caja.DeleteObjeto(pMenu), NoBloqueada);
    QCOMPARE(Imagen(caja), antes);
    delete pMenu;                        // destructors delete without the lock, and never throw
    QCOMPARE(caja.GetNumeroObjetos(EMITipoMapObjeto::Menu), 0);
}

// Pins the format byte by byte. A change made to both saving and loading would still pass a round
// trip, but not this comparison.
void tst_VCMapObjeto::imagenMenuArbol()
{
    CajaBloqueada caja;
    caja.NewObjeto(EMITipoMapObjeto::MenuArbol)->SetComentarios("x");
    QCOMPARE(Imagen(caja).toHex(' ').toUpper(),
             QByteArray("00 01 00 31 00 01 0F D7 00 00 00 00 00 00 00 09 4D 45 4E 55 41 52 42 4F 4C 00 00 00 00 00 00 00 "
                        "00 00 00 00 02 00 78 00"));
}

// Builds up to three levels: an object of each main type, a child for each of its subtypes, and a
// grandchild for each subtype of that child.
static void Llena(VCMapCaja &caja)
{
    for (int i = 0; i < NumeroTiposMapObjeto; i++) {
        const EMITipoMapObjeto eTipo = EMITipoMapObjeto(i);
        if (!VCMapObjeto::EsMainObjeto(eTipo))
            continue;
        VCMapObjeto *pObjeto = caja.NewObjeto(eTipo);
        pObjeto->SetNombre(QString("Nombre %1").arg(i));
        for (int n = 0; n < VCMapObjeto::GetNumeroTiposSubObjetos(eTipo); n++) {
            VCMapObjeto *pHijo = pObjeto->NewObjeto(VCMapObjeto::GetTipoSubObjeto(eTipo, n));
            for (int m = 0; m < VCMapObjeto::GetNumeroTiposSubObjetos(pHijo->GetTipo()); m++)
                pHijo->NewObjeto(VCMapObjeto::GetTipoSubObjeto(pHijo->GetTipo(), m));
        }
    }
}

void tst_VCMapObjeto::imagenEntera()
{
    CajaBloqueada caja;
    Llena(caja);
    const QByteArray datos = Imagen(caja);
    CajaBloqueada otra;
    QVERIFY(Carga(otra, datos));
    QCOMPARE(Imagen(otra), datos);
    for (int i = 0; i < NumeroTiposMapObjeto; i++) {
        // GetSubcaja can be null for a type, and then the empty list skips it.
        for (VCMapObjeto *pObjeto : caja.GetSubcaja(EMITipoMapObjeto(i)) ? caja.GetSubcaja(EMITipoMapObjeto(i))->values()
                                                                          : QList<VCMapObjeto *>()) {
            VCMapObjeto copia(*pObjeto);
            QVERIFY(copia == *pObjeto);
        }
    }
}

void tst_VCMapObjeto::imagenesCortadas()
{
    CajaBloqueada caja;
    Llena(caja);
    const QByteArray datos = Imagen(caja);
    // Limits the work on a big image: 10000 bytes give steps of 25, so 400 passes. Below 400 bytes
    // the quotient is 0, and without qMax the loop would never advance.
    const int nPaso = qMax(1, datos.size() / 400);
    for (int i = 0; i < datos.size(); i += nPaso) {
        CajaBloqueada cortada;
        QVERIFY2(!Carga(cortada, datos.left(i)), qPrintable(QString::number(i)));
        QByteArray cambiada = datos;
        // Inverts all eight bits of one byte. Writing detaches the copy, so datos stays whole for
        // the next pass.
        cambiada[i] = char(~cambiada[i]);
        CajaBloqueada otra;
        Carga(otra, cambiada);           // may succeed or fail, but must not crash or hang
    }
}

void tst_VCMapObjeto::identificadorRepetido()
{
    CajaBloqueada caja;
    caja.NewObjeto(EMITipoMapObjeto::Menu)->SetComentarios("uno");
    caja.NewObjeto(EMITipoMapObjeto::Menu)->SetComentarios("dos");
    QByteArray datos = Imagen(caja);
    // Gives the second menu the name of the first. The count before the name drops from 5 to 4
    // with it, so the rest still lines up. The sizes 9 and 8 are needed because the literals
    // contain zero bytes.
    datos.replace(QByteArray("\0\0\0\5MENU1", 9), QByteArray("\0\0\0\4MENU", 8));
    CajaBloqueada otra;
    QVERIFY(Carga(otra, datos));
    QCOMPARE(otra.GetNumeroObjetos(EMITipoMapObjeto::Menu), 2);
    // Both objects stay in the box, but the lookup finds the one loaded last.
    QCOMPARE(otra.GetObjeto(EMITipoMapObjeto::Menu, VCIdentificadorPrimario("MENU"))->GetComentarios(), QString("dos"));
}

void tst_VCMapObjeto::automaticos()
{
    CajaBloqueada caja;
    VCMapObjeto *pTabla = caja.NewObjeto(EMITipoMapObjeto::Tabla);
    // Creating the table needed the lock and is an ordinary change, so the mark is cleared before
    // the automatic object is tested.
    caja.SetUnModified();
    caja.m_bBloqueada = false;           // automatic objects don't need the lock
    VCMapObjeto *pCampo = pTabla->NewObjetoAuto(EMITipoMapObjeto::Campo);
    QVERIFY(pCampo->EsObjetoAuto());
    QVERIFY(!caja.IsModified());
    QVERIFY(pTabla->DeleteObjeto(pCampo));
    QVERIFY(!caja.IsModified());
}

void tst_VCMapObjeto::propiedades()
{
    CajaBloqueada caja;
    VCMapObjeto *pMenu = caja.NewObjeto(EMITipoMapObjeto::Menu);
    caja.SetUnModified();
    QVERIFY(!pMenu->SetDataPropiedad(FilaMenu::Modo, short(2)));                  // false: the property has 8 bits
    QVERIFY(!pMenu->SetDataPropiedad(FilaMenu::Modo, (signed char)0));            // false: the property already has this value
    QVERIFY(!caja.IsModified());
    QVERIFY(pMenu->SetDataPropiedad(FilaMenu::Modo, (signed char)2));
    QVERIFY(caja.IsModified());
    QCOMPARE(GetEstiloMenu(pMenu), EMIEstiloMenu::Texto);
    // The same stored 2 is read as an enumeration value, as its text and as a variant.
    QCOMPARE(pMenu->GetDataPropiedadTextoEnum(FilaMenu::Modo), QString("Texto"));
    QCOMPARE(pMenu->variantDataPropiedad(FilaMenu::Modo), QVariant(2));
    QVERIFY(!pMenu->variantDataPropiedad(99).isValid());
    QCOMPARE(pMenu->GetFullID().GetTexto(), QString("DATOS@MENU"));
}

QTEST_MAIN(tst_VCMapObjeto)
#include "tst_vcmapobjeto.moc"
