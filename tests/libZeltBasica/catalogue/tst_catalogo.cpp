/*
 * Checks the catalogue of map objects by going through its tables, so that kinds and properties
 * are taken from there and not listed here. PonValor() fills the properties, Imagen() saves an
 * object, and Suelto() creates an empty one to load the image into. Other tests query objects with
 * senseless values, load images in older layouts, compare files stored for each version with their
 * description in text, and look for missing translations.
 */
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/views/indicelocalizador.h"
#include "catalogue/mapinfo.h"
#include "catalogue/data/tubolista.h"
#include "catalogue/processes/instruccion.h"
#include "ficheros.h"
#include "flujo.h"
#include "model/tiposdedato.h"
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"
#include "versionesprueba.h"
#include <QJsonArray>
#include <QJsonDocument>
#include <QTranslator>
#include <QtTest/QTest>

// Tests that run for all 86 kinds of map object.
class tst_catalogo : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    // QtTest finds a _data function by its name and runs it before its test, which is then called
    // once per row.
    void propiedadesGuardadas_data() { Tipos(); }
    void propiedadesGuardadas();
    void valoresSinSentido_data() { Tipos(); }
    void valoresSinSentido();
    void versionesAntiguas();
    void deOtrasVersiones_data() { Versiones(); }
    void deOtrasVersiones();
    void traducidos_data();
    void traducidos();

private:
    void Tipos();
    VCMapCajaDatos *m_pCaja = nullptr;
};

void tst_catalogo::initTestCase()
{
    // One box serves the whole run. The objects that CreaConPadres() makes pile up in it until
    // cleanupTestCase().
    m_pCaja = GetEstibador()->NewCajaDatos();
}

void tst_catalogo::cleanupTestCase()
{
    GetEstibador()->DeleteAllCajasDatos();
}

void tst_catalogo::Tipos()
{
    QTest::addColumn<int>("tipo");
    for (int i = 0; i < NumeroTiposMapObjeto; i++) {
        QString szNombre;
        VCMapObjeto::GetMapInfoNombreSingular(EMITipoMapObjeto(i), szNombre);
        // The number keeps the row names distinct even if two kinds have the same caption.
        QTest::addRow("%d %s", i, qPrintable(szNombre)) << i;
    }
}

// Creates an object of this kind, with the parent objects that it needs.
static VCMapObjeto *CreaConPadres(VCMapCaja *pCaja, EMITipoMapObjeto eTipo)
{
    if (VCMapObjeto::EsMainObjeto(eTipo))
        return pCaja->NewObjeto(eTipo);
    // Takes the first kind that can contain eTipo and creates that one in the same way, up to a
    // main object. The test i != eTipo matters for kinds that can contain themselves, which would
    // otherwise recurse forever.
    for (int i = 0; i < NumeroTiposMapObjeto; i++) {
        if (i != int(eTipo) && VCMapObjeto::EsSubObjetoDelObjeto(EMITipoMapObjeto(i), eTipo))
            return CreaConPadres(pCaja, EMITipoMapObjeto(i))->NewObjeto(eTipo);
    }
    return nullptr;
}

// Writes a value directly into the object, without the checks of its kind.
static void PonValor(VCMapObjeto *pObjeto, int n, int nValor)
{
    // This is the address of the stored value itself, and the type from the catalogue is the only
    // hint at what lies there. Each case must cast to the exact C++ type of the property, or it
    // would damage the memory around it.
    void *pDato = pObjeto->GetDataPropiedad(n);
    // The texts contain the index of the property, so two properties that change places in saving
    // or loading are noticed. Property 3 gets TEXTO3, the formula #TEXTO3+1 and the reference
    // NADA.kcd@TEXTO3.
    const QString szTexto = QStringLiteral("TEXTO%1").arg(n);
    const VCFormula formula("#" + szTexto + "+1");
    const VCIdentificadorRef referencia = [&] { VCIdentificadorRef id; id.SetID("NADA.kcd@" + szTexto); return id; }();
    switch (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), n)) {
    case EMITipoDeDato::Identificador: *static_cast<VCIdentificadorPrimario *>(pDato) = VCIdentificadorPrimario(szTexto); break;
    case EMITipoDeDato::Referencia: *static_cast<VCIdentificadorRef *>(pDato) = referencia; break;
    case EMITipoDeDato::IdentificadorTotal: *static_cast<VCIdentificadorTotal *>(pDato) = VCIdentificadorTotal(EMITipoMapObjeto::Tabla, referencia); break;
    case EMITipoDeDato::TextoIdiomas: static_cast<VCStringsMapIdiomas *>(pDato)->m_aszTextos.insert(7, szTexto); break;
    // These four types are all stored as a QString.
    case EMITipoDeDato::Texto:
    case EMITipoDeDato::SegunObjeto:
    case EMITipoDeDato::SendaControl:
    case EMITipoDeDato::SendaScript: *static_cast<QString *>(pDato) = szTexto; break;
    case EMITipoDeDato::ListaTextos: *static_cast<QStringList *>(pDato) = QStringList {szTexto, "otro"}; break;
    case EMITipoDeDato::Formula: *static_cast<VCFormula *>(pDato) = formula; break;
    case EMITipoDeDato::ListaFormulas: *static_cast<VCListaFormulas *>(pDato) = {formula, VCFormula()}; break;
    case EMITipoDeDato::ListaIdFormulas: *static_cast<VCListaIdFormulas *>(pDato) = {{VCIdentificadorPrimario(szTexto), formula}}; break;
    // Keeps the bool to true or false: 99 and -1 give true, -128 gives false.
    case EMITipoDeDato::Logico: *static_cast<bool *>(pDato) = nValor & 1; break;
    // A quarter is exact in binary, so the value can be compared after loading, and the fraction
    // would get lost if it passed through an integer.
    case EMITipoDeDato::Real: *static_cast<double *>(pDato) = nValor + 0.25; break;
    // Signed and unsigned types of one size can share a case, as C++ allows access through either.
    // A -1 written here reads as 255 from a Natural8.
    case EMITipoDeDato::Entero8:
    case EMITipoDeDato::Natural8: *static_cast<qint8 *>(pDato) = qint8(nValor); break;
    case EMITipoDeDato::Entero16:
    case EMITipoDeDato::Natural16: *static_cast<qint16 *>(pDato) = qint16(nValor); break;
    case EMITipoDeDato::Entero32:
    case EMITipoDeDato::Natural32: *static_cast<qint32 *>(pDato) = nValor; break;
    // The index serves as the blue component, so it has to stay below 256.
    case EMITipoDeDato::Color: *static_cast<VCColor *>(pDato) = QColor(10, 20, n); break;
    // A point size must be above zero, hence n + 1 for the property 0.
    case EMITipoDeDato::Fuente: *static_cast<VCFont *>(pDato) = QFont("Inter", n + 1); break;
    case EMITipoDeDato::Imagen: {
        QImage imagen(3, 2, QImage::Format_ARGB32);
        imagen.fill(QColor(10, 20, n));
        static_cast<VCImagen *>(pDato)->SetImage(imagen);
        break;
    }
    // Properties of other types keep the value they have.
    default: break;
    }
}

static std::unique_ptr<VCMapObjeto> Suelto(EMITipoMapObjeto eTipo)
{
    // The object has neither box nor parent and belongs to the caller. Kinds that are associated
    // with a table need the derived class, so the class is chosen from the kind.
    return std::unique_ptr<VCMapObjeto>(VCMapObjeto::EsObjetoAsociadoTabla(eTipo) ? new VCMapObjDeTabla(nullptr, eTipo)
                                                                                  : new VCMapObjeto(nullptr, eTipo));
}

static QByteArray Imagen(VCMapObjeto const *pObjeto)
{
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    pObjeto->SaveBinary(flujo);
    return ba;
}

void tst_catalogo::propiedadesGuardadas()
{
    QFETCH(int, tipo);
    VCMapObjeto *pObjeto = CreaConPadres(m_pCaja, EMITipoMapObjeto(tipo));
    QVERIFY(pObjeto);
    // The numbers differ from one property to the next and start at 1, so that neither swapped
    // properties nor one that was left at zero can pass unnoticed.
    for (int i = 0; i < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); i++) {
        if (VCMapObjeto::GetTipoEditorPropiedad(pObjeto->GetTipo(), i) != EMITipoEditor::Calculada)
            PonValor(pObjeto, i, i + 1);
    }
    const QByteArray baImagen = Imagen(pObjeto);
    const std::unique_ptr<VCMapObjeto> otro = Suelto(pObjeto->GetTipo());
    VCFlujo flujo(baImagen);
    QVERIFY(otro->LoadBinary(flujo));
    QVERIFY(flujo.atEnd());
    QVERIFY(*otro == *pObjeto);
    // Saving the loaded object again must give the same bytes. This also finds differences that
    // operator== might leave out.
    QCOMPARE(Imagen(otro.get()), baImagen);
}

// Files may contain invalid enumeration values, and references to objects that no longer
// exist. No function of the object may crash then.
void tst_catalogo::valoresSinSentido()
{
    QFETCH(int, tipo);
    VCMapObjeto suelto(nullptr, EMITipoMapObjeto(tipo));
    // The same calls are made on an object with its parents in a box and on one without any
    // parent, where looking for the parent or the box finds nothing.
    for (VCMapObjeto *pObjeto : {CreaConPadres(m_pCaja, EMITipoMapObjeto(tipo)), &suelto}) {
        // A plain VCMapObjeto isn't the right class for these kinds; see Suelto().
        if (pObjeto == &suelto && pObjeto->EsObjetoAsociadoTabla())
            continue;
        // The list runs from ordinary small values down to -128, the lowest that fits into 8 bits.
        for (int nValor : {0, 1, 2, 3, 5, 7, 99, -1, -128}) {
            for (int i = 0; i < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); i++)
                PonValor(pObjeto, i, nValor);
            // The loop begins one before the first property and ends one after the last, as these
            // functions must also accept an index out of range. GetObjetoPropiedad() is only
            // called with a valid one. Most results are ignored, because the point is that the
            // calls return.
            for (int i = -1; i <= VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); i++) {
                VCIdentificadorRef id;
                VCEnumList lista;
                pObjeto->IsVisiblePropiedad(i);
                pObjeto->IsEnablePropiedad(i);
                pObjeto->GetTablaPropiedad(i, id);
                pObjeto->GetItemsPropiedad(i, lista);
                // Texts and values belong together by index, so both lists need the same length.
                QCOMPARE(lista.m_aszTextos.size(), lista.m_aValores.size());
                pObjeto->variantDataPropiedad(i);
                pObjeto->GetDataPropiedadTextoEnum(i);
                if (i >= 0 && i < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()))
                    pObjeto->GetObjetoPropiedad(i);
            }
            VCIdentificadorRef id;
            pObjeto->GetOrigen(id);
            pObjeto->GetDestino(id);
        }
    }
}

// Loads an object with these values, as an older version wrote it.
template <typename... Valores>
static bool CargaAntiguo(VCMapObjeto &objeto, quint16 nVersion, Valores const &...valores)
{
    QByteArray ba;
    VCFlujo escribe(&ba, QIODevice::WriteOnly);
    // Writes the beginning that these images have in common, and then the given values in turn.
    // The C++ type of each value decides how many bytes it takes, so callers must use the type of
    // the old layout, as in qint8(14) for a signal.
    escribe << objeto.GetMapInfoMagicNumber() << nVersion << quint16(0) << VCIdentificadorPrimario("VIEJO")
            << VCStringsMapIdiomas() << qint32(0) << QString();
    (escribe << ... << valores);
    VCFlujo lee(ba);
    return objeto.LoadBinary(lee) && lee.atEnd();
}

void tst_catalogo::versionesAntiguas()
{
    const VCIdentificadorPrimario idA("A"), idB("B");
    VCMapObjeto evento(nullptr, EMITipoMapObjeto::EventoConnect);
    // The number 14 in an old image must go on meaning AccionDisparada, and the identifier of the
    // control must now be found as a text.
    QVERIFY(CargaAntiguo(evento, 0, idA, qint8(14), idB));
    QCOMPARE(GetIDCompuestoControlEventoConnect(&evento), QString("A"));
    QCOMPARE(GetSignalEventoConnect(&evento), EMISignalEventoConnect::AccionDisparada);
    QCOMPARE(GetIDSlotEventoConnect(&evento), idB);

    VCIdentificadorRef formulario;
    formulario.SetID("C@F");
    VCMapObjeto indice(nullptr, EMITipoMapObjeto::IndiceLocalizador);
    QVERIFY(CargaAntiguo(indice, 0, idA, formulario));
    QCOMPARE(GetIndiceIndiceLocalizador(&indice), idA);
    QCOMPARE(GetFormularioIndiceLocalizador(&indice), formulario);

    VCMapObjeto tubo(nullptr, EMITipoMapObjeto::TuboLista);
    const VCListaFormulas formulas {VCFormula("#X"), VCFormula("#Y")};
    // This layout has a plain list of formulas, without identifiers. Loading turns each one into a
    // pair with an empty identifier and keeps the order, so #X stays first and #Y second.
    QVERIFY(CargaAntiguo(tubo, 0, formulario, true, formulario, formulario, formulas, true, idB));
    VCListaIdFormulas const &porPosicion = GetFormulasResolucionCamposEnDestinoTuboLista(&tubo);
    QCOMPARE(porPosicion.size(), 2);
    QVERIFY(porPosicion.first().first.IsEmpty());
    QCOMPARE(porPosicion.last().second, VCFormula("#Y"));
    QCOMPARE(GetCampoEnlazadoEnDestinoTuboLista(&tubo), idB);
}

// Returns the stored properties as text. Each line has the kind of object, the name of the property and its value.
static QStringList EnPalabras(VCMapObjeto const &objeto)
{
    QStringList lineas;
    VCMapinfo const &info = objeto.Mapinfo();
    for (int i = 0; i < info.nPropiedades; i++) {
        VCMapinfoPropiedad const &fila = info.aPropiedades[i];
        QVariant valor = objeto.variantDataPropiedad(i);
        if (fila.eEditor == EMITipoEditor::Calculada)
            continue;
        // Enumerations are described by their caption, not their number. If values were
        // renumbered, the stored number would still load, but the text would differ and the test
        // would fail.
        if (fila.pTextos)
            valor = fila.pTextos->Texto(valor.toInt());
        else if (info.eTipo == EMITipoMapObjeto::Instruccion && i == FilaInstruccion::Comando)
            valor = GetDescripcionComandoInstruccion(&objeto);
        else if (fila.eDato == EMITipoDeDato::Imagen)
            valor = valor.value<QImage>().pixelColor(0, 0);
        // JSON escapes line breaks inside a value, so a property always takes exactly one line,
        // which the comparison relies on. An image is reduced to one pixel, which is enough
        // because PonValor() fills it with a single colour.
        const QJsonArray linea = QJsonArray::fromVariantList({info.szSingular, fila.szNombre, valor});
        lineas.append(QString::fromUtf8(QJsonDocument(linea).toJson(QJsonDocument::Compact)));
    }
    return lineas;
}

// Files of earlier versions must keep their meaning. For each version there is an object of every kind, and its properties
// as text. If you change a caption on purpose, change it in these texts, too.
void tst_catalogo::deOtrasVersiones()
{
    QFETCH(QString, carpeta);
    QFETCH(bool, guarda);
    // With guarda the test first writes the two files and then reads them back in the same way as
    // those of the other versions.
    if (guarda) {
        QByteArray objetos;
        QStringList lineas;
        VCFlujo flujo(&objetos, QIODevice::WriteOnly);
        for (VCMapinfo const *pInfo : _apMapinfoObjetos) {
            const std::unique_ptr<VCMapObjeto> pObjeto = Suelto(pInfo->eTipo);
            // An enumeration gets its last value: with five texts that is 4. A text inserted or
            // removed before it would change the caption that this number leads to.
            for (int i = 0; i < pInfo->nPropiedades; i++)
                PonValor(pObjeto.get(), i, pInfo->aPropiedades[i].pTextos ? pInfo->aPropiedades[i].pTextos->nTextos - 1 : i + 1);
            // The command of an instruction has its own count of values, so it is set separately,
            // again to the last one.
            if (pInfo->eTipo == EMITipoMapObjeto::Instruccion)
                PonValor(pObjeto.get(), FilaInstruccion::Comando, NumeroComandosInstruccion - 1);
            // Written as a QByteArray, each image carries its length, so it can be read on its
            // own.
            flujo << Imagen(pObjeto.get());
            lineas += EnPalabras(*pObjeto);
        }
        QVERIFY(EscribeFichero(carpeta + "objetos", objetos) && EscribeFichero(carpeta + "objetos.txt", lineas.join('\n').toUtf8() + '\n'));
    }
    QFile objetos(carpeta + "objetos"), palabras(carpeta + "objetos.txt");
    QVERIFY(objetos.open(QIODevice::ReadOnly) && palabras.open(QIODevice::ReadOnly));
    const QStringList guardadas = QString::fromUtf8(palabras.readAll()).split('\n', Qt::SkipEmptyParts);
    int nIguales = 0;                                    // stored lines found again, in their order; new ones may stand between them
    VCFlujo flujo(&objetos);
    // The position in the file is taken as the kind, so a kind has to keep its number; a new one
    // can only go at the end.
    for (int i = 0; !flujo.atEnd(); i++) {
        QByteArray imagen;
        flujo >> imagen;
        // A stream of its own keeps an object from reading on into the next image, and lets
        // atEnd() show whether it has read all of its own.
        VCFlujo suyo(imagen);
        const std::unique_ptr<VCMapObjeto> pObjeto = Suelto(EMITipoMapObjeto(i));
        QVERIFY2(pObjeto->LoadBinary(suyo) && suyo.atEnd(), pObjeto->Mapinfo().szSingular);
        // nIguales is both the count and the index of the next stored line to look for. With A, B
        // stored and A, N, B read now, it goes 1, 1, 2. Past the end value() gives an empty
        // string, which no JSON line equals.
        for (QString const &szLinea : EnPalabras(*pObjeto))
            nIguales += szLinea == guardadas.value(nIguales);
    }
    // The count stops at the first stored line that isn't found again, so that is the line shown
    // in the message.
    QVERIFY2(nIguales == guardadas.size(), qPrintable("reads otherwise now: " + guardadas.value(nIguales)));
}

void tst_catalogo::traducidos_data()
{
    QTest::addColumn<QString>("catalogo");
    QTest::newRow("English") << ":/Resources/ZeltBasica_en";
    QTest::newRow("Chinese") << ":/Resources/ZeltBasica_zh_cn";
}

// New texts of the catalogue also need translations. cmake/textos.sh adds them to the files in resources/.
void tst_catalogo::traducidos()
{
    QFETCH(QString, catalogo);
    QTranslator traductor;
    QVERIFY(traductor.load(catalogo));
    QStringList aszFaltan;
    // Notes a text for which the translator has nothing in this context; translate() returns an
    // empty string then. Captions use the context VCMapObjeto, while the texts of an enumeration
    // bring their own, and a wrong context would count as a missing translation.
    const auto mira = [&](char const *pszContexto, char const *pszTexto) {
        const QString szTexto = QString::fromUtf8(pszTexto);
        if (szTexto != szTexto.toUpper() && traductor.translate(pszContexto, pszTexto).isEmpty())    // skips names in capitals
            aszFaltan.append(szTexto);
    };
    for (VCMapinfo const *pInfo : _apMapinfoObjetos) {
        mira("VCMapObjeto", pInfo->szSingular);
        mira("VCMapObjeto", pInfo->szPlural);
        for (int n = 0; n < pInfo->nPropiedades; n++) {
            VCMapinfoPropiedad const &propiedad = pInfo->aPropiedades[n];
            mira("VCMapObjeto", propiedad.szNombre);
            // Properties without a fixed set of texts have a null pTextos, which ends the loop
            // before it is used.
            for (int i = 0; propiedad.pTextos && i < propiedad.pTextos->nTextos; i++)
                mira(propiedad.pTextos->szContexto, propiedad.pTextos->apszTextos[i]);
        }
    }
    // All missing texts go into one message, so a single run shows everything that is left to
    // translate.
    QVERIFY2(aszFaltan.isEmpty(), qPrintable(aszFaltan.join(QStringLiteral(", "))));
}

// Creates only a QCoreApplication, so the test needs no display.
QTEST_GUILESS_MAIN(tst_catalogo)
#include "tst_catalogo.moc"
