/*
 * Gives scripts read access to the data of one solution. Getters read the VCSitio behind m_pSitio
 * at the moment of the call, so no value is stored here. Without a VCSitio they answer with an
 * empty text, an empty date, zero or false, so a script can query such an object without a test of
 * its own.
 */
#include "vcinfosolutionforscript.h"
#include "infoscript.h"
#include "script/registraclase.h"
#include "services/sessions/vcsitio.h"

using InfoSolucion = VCInfoSolutionForScript;

VCInfoSolutionForScript *VCSitio::GetSolutionInfo() const { return InfoDe<InfoSolucion>(this, m_pSolutionInfo); }

void registerVSolutionInfoClass(QScriptEngine *pMotor)
{
    // A constructor function is registered along with the class, whereas VTableInfo is registered
    // without one.
    RegistraClaseScript(pMotor, "VSolutionInfo", InfoSolucion::staticMetaObject, ConstructorScript<InfoSolucion>);
}

InfoSolucion::VCInfoSolutionForScript(VCSitio const *pSitio) : m_pSitio(pSitio) {}

InfoSolucion *InfoSolucion::Nulo() { return InfoNula<InfoSolucion>(); }
QString InfoSolucion::name() const { return m_pSitio ? m_pSitio->m_szNombre : QString(); }
QString InfoSolucion::version() const { return m_pSitio ? m_pSitio->m_szVersion : QString(); }
// Without a VCSitio the result is 0, so no bit is set and isLocal(), isShared() and isImported()
// return false without testing the pointer themselves.
uchar InfoSolucion::style() const { return m_pSitio ? m_pSitio->m_nEstilo : 0; }
bool InfoSolucion::isLocal() const { return style() & VCSitio::Local; }
bool InfoSolucion::isShared() const { return style() & VCSitio::Compartida; }
QString InfoSolucion::descriptionShared() const { return m_pSitio ? m_pSitio->GetDescripcionShared() : QString(); }
bool InfoSolucion::isImported() const { return style() & VCSitio::Importada; }
QString InfoSolucion::descriptionImported() const { return m_pSitio ? m_pSitio->GetDescripcionImportada() : QString(); }
QString InfoSolucion::server() const { return m_pSitio ? m_pSitio->m_szServidor : QString(); }
QString InfoSolucion::fullName() const { return m_pSitio ? m_pSitio->GetNombreCompleto() : QString(); }
uint InfoSolucion::buildNumber() const { return m_pSitio ? uint(m_pSitio->m_nBuild) : 0; }
QDateTime InfoSolucion::buildDateTime() const { return m_pSitio ? m_pSitio->m_dtBuild : QDateTime(); }
QString InfoSolucion::serverImported() const { return m_pSitio ? m_pSitio->m_szServidorImportado : QString(); }
// The pointer must be tested first: && stops there if it is null, and the field is not read.
bool InfoSolucion::isLoaded() const { return m_pSitio && m_pSitio->m_bCargado; }
bool InfoSolucion::isVisible() const { return m_pSitio && m_pSitio->m_bVisible; }
bool InfoSolucion::isAbleToCreateProjects() const { return m_pSitio && m_pSitio->m_bPuedeCrearProyectos; }

QString InfoSolucion::pathLocal() const
{
    // GetPathLocal() delivers its result through the argument, so the text starts empty and stays
    // empty if there is no VCSitio.
    QString szSenda;
    if (m_pSitio)
        m_pSitio->GetPathLocal(szSenda);
    return szSenda;
}

QString InfoSolucion::lumo() const
{
    QString szLUMO;
    if (m_pSitio)
        m_pSitio->GetLUMO(szLUMO);
    return szLUMO;
}
