// What a client reads while it writes: after each write of its own the records that it has read before are as the server has them,
// whatever went with that write. SEMILLA: other cases. VECES: how many writes in each.
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "libZeltClientRunGui/tallerprueba.h"
#include "processes/records/vcregistro.h"
#include "processes/vctransaccionexception.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vctransaccion.h"
#include <QApplication>
#include <random>

using T = EMITipoMapObjeto;

class tst_LecturasAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_taller.AbreMuestras()); }
    void comoEnElServidor_data();
    void comoEnElServidor();

private:
    int Uno(int nDe) { return int(m_azar() % quint32(nDe)); }
    VCMapObjeto const *Tabla() { return m_tablas.at(Uno(Uno(4) ? m_nTaller : m_tablas.size())); }
    std::unique_ptr<VCClientFicha> Ficha(VCMapObjeto const *pTabla) const { return std::make_unique<VCClientFicha>(m_taller.m_pRaiz, pTabla->GetFullID()); }
    QString Escribe(VCMapObjeto const *pTabla, unsigned int nTransaccion);
    QString Compara();

    TallerPrueba m_taller;
    QList<VCMapObjeto const *> m_tablas;                  // the workshop's, which are linked most, and then the others
    int m_nTaller = 0;
    std::mt19937 m_azar;
};

static constexpr unsigned int nFichas = 30;              // of each table

void tst_LecturasAlAzar::comoEnElServidor_data()
{
    QTest::addColumn<quint32>("semilla");
    const quint32 nPrimera = quint32(qEnvironmentVariableIntValue("SEMILLA")) * 100;
    for (quint32 n : {1, 2})
        QTest::addRow("%u", nPrimera + n) << nPrimera + n;
}

// Answers what it has done.
QString tst_LecturasAlAzar::Escribe(VCMapObjeto const *pTabla, unsigned int nTransaccion)
{
    const auto pFicha = Ficha(pTabla);
    const unsigned int nFicha = 1 + m_azar() % nFichas;
    if (!pFicha->Leer(nFicha))
        return QString();
    pFicha->LockLeer(nFicha, nTransaccion);
    const QString szQue = pTabla->GetIdentificador().GetTexto() + ' ' + QString::number(nFicha);
    if (Uno(6) == 0)
        return pFicha->Eliminar(nTransaccion) ? szQue + " deleted" : QString();
    QList<int> campos;                                   // others hang on codes and links
    for (int i = 0; i < NumeroCampos(pTabla); i++)
        campos += QVector<int>(i == GetNumeroCampoCodigo(pTabla) || GetTipoCampoPuntero(pTabla, i) == EMITipoCampoPuntero::Maestro ? 5 : 1, i).toList();
    const int nCampo = campos.at(Uno(campos.size()));
    VCMapObjeto const *pCampo = GetCampo(pTabla, nCampo);
    if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro) {
        const auto pMaestro = Ficha(GetMapTablaEnlazada(pCampo));
        if (!pMaestro->Leer(1 + m_azar() % nFichas))
            return QString();
        pFicha->SetMaestro(nCampo, pMaestro.get());
    } else if (GetTipoCampo(pCampo) == EMITipoCampo::Numerico) {
        pFicha->SetCampo(nCampo, VCDato(1 + Uno(90)));
    } else {
        return QString();
    }
    const bool bNueva = Uno(5) == 0;
    if (bNueva)
        pFicha->m_pRegistro->m_nPosicion = 0;
    return (bNueva ? pFicha->Agregar(nTransaccion) : pFicha->Modificar(nTransaccion)) ? szQue + ' ' + pCampo->GetIdentificador().GetTexto() + (bNueva ? " added" : " changed") : QString();
}

QString tst_LecturasAlAzar::Compara()
{
    for (VCMapObjeto const *pTabla : qAsConst(m_tablas)) {
        const auto pFicha = Ficha(pTabla);
        for (unsigned int n = 1; n <= nFichas; n++) {
            const bool bHay = pFicha->Leer(n);
            const QByteArray leida = bHay ? pFicha->m_pRegistro->GetBuffer() : QByteArray();
            VCRegistro guardado(pTabla);
            guardado.m_nPosicion = n;
            const bool bGuardada = pFicha->GetSucursal()->LeerRegistroPara(VCMainSucursalRunData::EPara::Escribir, &guardado);
            if (bHay != bGuardada)
                return QStringLiteral("%1 %2: read %3").arg(pTabla->GetIdentificador().GetTexto()).arg(n).arg(bHay);
            for (int i = 0; bHay && i < NumeroCampos(pTabla); i++) {
                QString szLeido, szGuardado;
                pFicha->m_pRegistro->GetCampo(i, szLeido);
                guardado.GetCampo(i, szGuardado);
                if (szLeido != szGuardado)
                    return QStringLiteral("%1 %2, %3: read %4, stored %5").arg(pTabla->GetIdentificador().GetTexto()).arg(n)
                        .arg(GetCampo(pTabla, i)->GetIdentificador().GetTexto(), szLeido, szGuardado);
            }
        }
    }
    return QString();
}

void tst_LecturasAlAzar::comoEnElServidor()
{
    QFETCH(quint32, semilla);
    m_azar.seed(semilla);
    m_tablas.clear();
    for (char const *pszCaja : {"TALLERDAT", "MUESTRASDAT"}) {
        m_nTaller = m_tablas.size();
        QList<VCMapObjeto const *> tablas;
        GetEstibador()->GetCajaByAlias(pszCaja)->GetObjetos(T::Tabla, tablas);
        for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
            if (GetResidenciaTabla(pTabla) != EMIResidenciaTabla::Memoria)
                m_tablas.append(pTabla);
        }
    }
    const int nVeces = qMax(50, qEnvironmentVariableIntValue("VECES"));
    QStringList hechos;
    QCOMPARE(Compara(), QString());
    while (hechos.size() < nVeces) {
        VCTransaccion transaccion;
        QVERIFY(transaccion.Inicia(m_taller.m_pRaiz, "Al azar"));
        for (int n = 1 + Uno(5); n > 0; n--) {
            const QString szHecho = Escribe(Tabla(), transaccion.GetNumero());
            if (szHecho.isEmpty())
                continue;
            hechos.append(szHecho);
            const QString szOtra = Compara();
            QVERIFY2(szOtra.isEmpty(), qPrintable(szOtra + "\n" + hechos.mid(qMax(0, hechos.size() - 5)).join('\n')));
        }
        const bool bAborta = Uno(2);
        QVERIFY(bAborta ? transaccion.Aborta() : transaccion.Finaliza());
        hechos.append(bAborta ? "undone" : "committed");
        QCOMPARE(Compara(), QString());
    }
}

QTEST_MAIN(tst_LecturasAlAzar)
#include "tst_lecturasalazar.moc"
