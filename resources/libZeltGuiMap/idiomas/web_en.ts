<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCCookieDlg</name>
    <message>
        <source>Cookies</source>
        <translation>Cookies</translation>
    </message>
</context>
<context>
    <name>VCCookieExceptionsDlg</name>
    <message>
        <source>Excepciones de Cookies</source>
        <translation>Cookie exceptions</translation>
    </message>
    <message>
        <source>Bloquear</source>
        <translation>Block</translation>
    </message>
    <message>
        <source>Permitir en esta sesión</source>
        <translation>Allow for this session</translation>
    </message>
    <message>
        <source>Permitir</source>
        <translation>Allow</translation>
    </message>
    <message>
        <source>Nueva excepción</source>
        <translation>New exception</translation>
    </message>
    <message>
        <source>Dominio:</source>
        <translation>Domain:</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>Find</translation>
    </message>
    <message>
        <source>Excepciones</source>
        <translation>Exceptions</translation>
    </message>
</context>
<context>
    <name>VCCookieExceptionsModel</name>
    <message>
        <source>Dominio Web</source>
        <translation>Web domain</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>Status</translation>
    </message>
    <message>
        <source>Permitida</source>
        <translation>Allowed</translation>
    </message>
    <message>
        <source>Bloqueada</source>
        <translation>Blocked</translation>
    </message>
    <message>
        <source>Permitida en esta sesión</source>
        <translation>Allowed for this session</translation>
    </message>
</context>
<context>
    <name>VCCookieModel</name>
    <message>
        <source>Sitio web</source>
        <translation>Web site</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Senda</source>
        <translation>Path</translation>
    </message>
    <message>
        <source>Seguro</source>
        <translation>Secure</translation>
    </message>
    <message>
        <source>Expira</source>
        <translation>Expires</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Contents</translation>
    </message>
</context>
<context>
    <name>VCCookieTablaDlg</name>
    <message>
        <source>Borrar la seleccionada</source>
        <translation>Remove selected</translation>
    </message>
    <message>
        <source>Borrar todas</source>
        <translation>Remove all</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VCDownloadManagerDlg</name>
    <message>
        <source>Descargas</source>
        <translation>Downloads</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>1 Descarga</source>
        <translation>1 download</translation>
    </message>
    <message>
        <source>%1 Descargas</source>
        <translation>%1 downloads</translation>
    </message>
</context>
<context>
    <name>VCDownloadWidget</name>
    <message>
        <source>Descarga cancelada: %1</source>
        <translation>Download cancelled: %1</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Parar</source>
        <translation>Stop</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>Open</translation>
    </message>
    <message>
        <source>bytes</source>
        <translation>bytes</translation>
    </message>
    <message>
        <source>kB</source>
        <translation>kB</translation>
    </message>
    <message>
        <source>MB</source>
        <translation>MB</translation>
    </message>
    <message>
        <source>- %4 %5 restante</source>
        <translation>- %4 %5 left</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>minutes</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>seconds</translation>
    </message>
    <message>
        <source>%1 de %2 (%3/segs) %4</source>
        <translation>%1 of %2 (%3/s) %4</translation>
    </message>
    <message>
        <source>Download cancelled</source>
        <translation>Download cancelled</translation>
    </message>
    <message>
        <source>Download interrupted</source>
        <translation>Download interrupted</translation>
    </message>
    <message>
        <source>%1 de %2 - Parado</source>
        <translation>%1 of %2 - Stopped</translation>
    </message>
</context>
<context>
    <name>VCNetworkCookieJar</name>
    <message>
        <source>Siempre</source>
        <translation>Always</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>Never</translation>
    </message>
    <message>
        <source>Solo de sitios a los que navege</source>
        <translation>Only from sites I visit</translation>
    </message>
    <message>
        <source>Que expire</source>
        <translation>They expire</translation>
    </message>
    <message>
        <source>Salir de la aplicación</source>
        <translation>Exit the application</translation>
    </message>
    <message>
        <source>Tiempo límite &gt;= 90 días</source>
        <translation>At most 90 days</translation>
    </message>
</context>
<context>
    <name>VCWebConfigDlg</name>
    <message>
        <source>Javascript permitido</source>
        <translation>Allow JavaScript</translation>
    </message>
    <message>
        <source>Plugins permitidos</source>
        <translation>Allow plug-ins</translation>
    </message>
    <message>
        <source>Javascript puede abrir ventanas</source>
        <translation>JavaScript may open windows</translation>
    </message>
    <message>
        <source>Javascript puede acceder al portapapeles</source>
        <translation>JavaScript may use the clipboard</translation>
    </message>
    <message>
        <source>Fuente estandar</source>
        <translation>Standard font</translation>
    </message>
    <message>
        <source>Fuente ancho-fijo</source>
        <translation>Fixed-width font</translation>
    </message>
    <message>
        <source>Configuración del navegador web</source>
        <translation>Web browser settings</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Apariencia</source>
        <translation>Appearance</translation>
    </message>
    <message>
        <source>Privacidad</source>
        <translation>Privacy</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Usar página actual</source>
        <translation>Use current page</translation>
    </message>
    <message>
        <source>Página de inicio</source>
        <translation>Home page</translation>
    </message>
    <message>
        <source>Carpeta para descargas</source>
        <translation>Download folder</translation>
    </message>
    <message>
        <source>Atributos</source>
        <translation>Attributes</translation>
    </message>
    <message>
        <source>Excepciones...</source>
        <translation>Exceptions...</translation>
    </message>
    <message>
        <source>Cookies...</source>
        <translation>Cookies...</translation>
    </message>
    <message>
        <source>Cookies</source>
        <translation>Cookies</translation>
    </message>
    <message>
        <source>Acepta cookies:</source>
        <translation>Accept cookies:</translation>
    </message>
    <message>
        <source>Guardar hasta:</source>
        <translation>Keep until:</translation>
    </message>
</context>
<context>
    <name>VCWebFeaturePermissionBar</name>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Denegar</source>
        <translation>Deny</translation>
    </message>
    <message>
        <source>Permitir</source>
        <translation>Allow</translation>
    </message>
    <message>
        <source>usar la posición</source>
        <translation>know your location</translation>
    </message>
    <message>
        <source>usar el micrófono</source>
        <translation>use the microphone</translation>
    </message>
    <message>
        <source>usar la camara</source>
        <translation>use the camera</translation>
    </message>
    <message>
        <source>usar la camara y el micrófono</source>
        <translation>use the camera and the microphone</translation>
    </message>
    <message>
        <source>bloquear el ratón</source>
        <translation>lock the mouse</translation>
    </message>
    <message>
        <source>usar notificaciones de escritorio</source>
        <translation>show desktop notifications</translation>
    </message>
    <message>
        <source>%1 quiere %2.</source>
        <translation>%1 wants to %2.</translation>
    </message>
</context>
<context>
    <name>VCWebNetworkAccessManager</name>
    <message>
        <source>&lt;qt&gt;Introducir usuario y contraseña para &quot;%1&quot; at %2&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;Enter user and password for &quot;%1&quot; at %2&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Conexión a proxy &quot;%1&quot; usando:&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;Connect to proxy &quot;%1&quot; using:&lt;/qt&gt;</translation>
    </message>
</context>
<context>
    <name>VCWebView</name>
    <message>
        <source>Cargando...</source>
        <translation>Loading...</translation>
    </message>
    <message>
        <source>Cargando: %1</source>
        <translation>Loading: %1</translation>
    </message>
    <message>
        <source>Error al cargar: %1</source>
        <translation>Failed to load: %1</translation>
    </message>
    <message>
        <source>about:blank</source>
        <translation>about:blank</translation>
    </message>
    <message>
        <source>Página de inicio</source>
        <translation>Home page</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Zoom normal</source>
        <translation>Normal zoom</translation>
    </message>
    <message>
        <source>Página primera de esta sesión</source>
        <translation>First page of this session</translation>
    </message>
    <message>
        <source>Ver descargas</source>
        <translation>Show downloads</translation>
    </message>
    <message>
        <source>Ver código fuente</source>
        <translation>View source</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Cargar página</source>
        <translation>Load page</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>Herramientas</source>
        <translation>Tools</translation>
    </message>
    <message>
        <source>Código fuente de %1</source>
        <translation>Source of %1</translation>
    </message>
</context>
</TS>
