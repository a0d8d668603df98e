#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjdetabla.h"
#include "platform/server/servidorprueba.h"
#include "protocol/cargaskrtl.h"

// The sample application's boxes, as a server gets them.
class tst_taller : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void cleanupTestCase();
    void enlacesPlurales_data();
    void enlacesPlurales();
    void objetosSanos();
    void despliegue();

private:
    template <typename Caja> Caja *Carga(char const *pszID, Caja *pCaja);
    void Revisa(VCMapObjeto *pObjeto, QStringList &faltas);
    QTemporaryDir m_carpeta;
    int m_nFormulas = 0;
};

template <typename Caja>
Caja *tst_taller::Carga(char const *pszID, Caja *pCaja)
{
    QFile fichero(m_carpeta.filePath(pszID));
    const bool bCargada = fichero.open(QIODevice::ReadOnly) && LeeImagenKrtl(fichero.readAll(), *pCaja);
    return bCargada ? pCaja : nullptr;
}

void tst_taller::initTestCase()
{
    QCOMPARE(QProcess::execute(qEnvironmentVariable("BIN") + "/taller", {"boxes", m_carpeta.path()}), 0);
    VCMapCajaDatos *pDatos = Carga("tallerdat.kcd", GetEstibador()->NewCajaDatos());
    QVERIFY(pDatos);
    GetEstibador()->CreaHistoricos(pDatos);
    VCMapCajaAplicacion *pAplicacion = Carga("taller.kca", GetEstibador()->NewCajaAplicacion());
    QVERIFY(pAplicacion);
    QCOMPARE(pAplicacion->m_aIDCajasHeredadas, QStringList(pDatos->m_szID));
    pAplicacion->m_aCajasHeredadas = {pDatos};
}

void tst_taller::cleanupTestCase()
{
    GetEstibador()->DeleteAllCajasAplicacion();
    GetEstibador()->LimpiarHistoricos();
    GetEstibador()->DeleteAllCajasDatos();
}

void tst_taller::enlacesPlurales_data()
{
    QTest::addColumn<QString>("enlaces");
    QTest::newRow("CLIENTES") << "ORDENES VEHICULOS";
    QTest::newRow("VEHICULOS") << "ORDENES";
    QTest::newRow("ORDENES") << "LINEAS";
    QTest::newRow("ARTICULOS") << "LINEAS";
    QTest::newRow("LINEAS") << "";
}

void tst_taller::enlacesPlurales()
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", QTest::currentDataTag());
    QVERIFY(pTabla);
    QList<VCIdentificadorPrimario> ids;
    pTabla->GetIDObjetos(EMITipoMapObjeto::Historico, ids);
    QStringList textos;
    for (VCIdentificadorPrimario const &id : qAsConst(ids))
        textos.append(id.GetTexto());
    textos.sort();
    QTEST(textos.join(' '), "enlaces");
}

// Formulas that don't parse and names that lead nowhere.
void tst_taller::Revisa(VCMapObjeto *pObjeto, QStringList &faltas)
{
    const auto falta = [&](QString const &szTexto) { faltas.append(pObjeto->GetFullID().GetTexto() + ": " + szTexto); };
    const auto formula = [&](VCFormula const &f) {
        m_nFormulas += !f.IsEmpty();
        if (!f.GetError().isEmpty())
            falta(f.GetFormula() + ": " + f.GetError());
    };
    for (int i = 0; i < VCMapObjeto::GetNumeroPropiedades(pObjeto->GetTipo()); i++) {
        void const *pValor = static_cast<VCMapObjeto const *>(pObjeto)->GetDataPropiedad(i);
        if (!pValor)
            continue;
        switch (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), i)) {
        case EMITipoDeDato::Formula:
            formula(*static_cast<VCFormula const *>(pValor));
            break;
        case EMITipoDeDato::ListaFormulas:
            for (VCFormula const &f : *static_cast<VCListaFormulas const *>(pValor))
                formula(f);
            break;
        case EMITipoDeDato::Identificador:
            if (!static_cast<VCIdentificadorPrimario const *>(pValor)->IsEmpty() && !pObjeto->GetObjetoPropiedad(i))
                falta(static_cast<VCIdentificadorPrimario const *>(pValor)->GetTexto());
            break;
        case EMITipoDeDato::Referencia:
        case EMITipoDeDato::IdentificadorTotal:
            if (!static_cast<VCIdentificadorRef const *>(pValor)->IsEmpty() && !pObjeto->GetObjetoPropiedad(i))
                falta(static_cast<VCIdentificadorRef const *>(pValor)->GetTexto());
            break;
        case EMITipoDeDato::SegunObjeto:
            if (pObjeto->ResuelveTipoDeDatoPropiedad(i) == EMITipoDeDato::Formula)
                formula(VCFormula(*static_cast<QString const *>(pValor)));
            break;
        default:
            break;
        }
    }
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pObjeto->GetTipo()); i++) {
        QList<VCMapObjeto const *> hijos;
        pObjeto->GetObjetos(VCMapObjeto::GetTipoSubObjeto(pObjeto->GetTipo(), i), hijos);
        for (VCMapObjeto const *pHijo : qAsConst(hijos))
            Revisa(const_cast<VCMapObjeto *>(pHijo), faltas);
    }
}

void tst_taller::objetosSanos()
{
    QStringList faltas;
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        for (int i = 0; i < NumeroTiposMapObjeto; i++) {
            QList<VCMapObjeto const *> objetos;
            pCaja->GetObjetos(EMITipoMapObjeto(i), objetos);
            for (VCMapObjeto const *pObjeto : qAsConst(objetos))
                Revisa(const_cast<VCMapObjeto *>(pObjeto), faltas);
        }
    }
    QCOMPARE(faltas, QStringList());
    QVERIFY(m_nFormulas > 100);
}

void tst_taller::despliegue()
{
    ServidorPrueba servidor;
    QCOMPARE(servidor.Verbo({"user", "ana"}), 0);
    QVERIFY2(servidor.Verbo({"deploy", "Taller", m_carpeta.path()}) == 0, qPrintable(servidor.m_szErrores));
    QVERIFY2(servidor.m_szSalida.contains("TALLER application \"Taller\" new"), qPrintable(servidor.m_szSalida));
}

QTEST_GUILESS_MAIN(tst_taller)
#include "tst_taller.moc"
