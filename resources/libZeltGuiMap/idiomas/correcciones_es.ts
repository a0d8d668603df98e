<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<!-- Corrects source texts that are in English, misspelt, or use the same Alt key as a neighbour. The source texts stay unchanged, because customers' own translations refer to them. Edited by hand. -->
<TS version="2.1" language="es" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>lapiz</source>
        <translation>lápiz</translation>
    </message>
    <message>
        <source>rectangulo</source>
        <translation>rectángulo</translation>
    </message>
</context>
<context>
    <name>VCImageEditor</name>
    <message>
        <source>Lapiz</source>
        <translation>Lápiz</translation>
    </message>
    <message>
        <source>Rectangulo</source>
        <translation>Rectángulo</translation>
    </message>
</context>
<context>
    <name>VImageEdit</name>
    <message>
        <source>Off</source>
        <translation>Apagado</translation>
    </message>
    <message>
        <source>On</source>
        <translation>Encendido</translation>
    </message>
    <message>
        <source>Red Eye Reduction</source>
        <translation>Reducción de ojos rojos</translation>
    </message>
    <message>
        <source>Fill</source>
        <translation>Relleno</translation>
    </message>
    <message>
        <source>Torch</source>
        <translation>Linterna</translation>
    </message>
    <message>
        <source>Video Light</source>
        <translation>Luz de vídeo</translation>
    </message>
    <message>
        <source>Slow Sync Front Curtain</source>
        <translation>Sincronización lenta a la primera cortina</translation>
    </message>
    <message>
        <source>Slow Sync Rear Curtain</source>
        <translation>Sincronización lenta a la segunda cortina</translation>
    </message>
</context>
<context>
    <name>VCFormulario</name>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>Error. Formulario incluido dentro de sí mismo</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizard</name>
    <message>
        <source>Nombre campo+Nombre tabla estatica</source>
        <translation>Nombre campo+Nombre tabla estática</translation>
    </message>
    <message>
        <source>Nombre campo+Icono tabla estatica</source>
        <translation>Nombre campo+Icono tabla estática</translation>
    </message>
</context>
<context>
    <name>VCListado</name>
    <message>
        <source>PDF Document</source>
        <translation>Documento PDF</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>Descripción</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoTreeEditView</name>
    <message>
        <source>Esta seguro de eliminar los objetos</source>
        <translation>¿Está seguro de eliminar los objetos?</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEditView</name>
    <message>
        <source>Nuevo enlace a estatica</source>
        <translation>Nuevo enlace a estática</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaEditView</name>
    <message>
        <source>Tablas estaticas</source>
        <translation>Tablas estáticas</translation>
    </message>
</context>
<context>
    <name>VCMapTablaModel</name>
    <message>
        <source>%1 Indice: %2</source>
        <translation>%1 Índice: %2</translation>
    </message>
</context>
<context>
    <name>VCMapEsquemaEditView</name>
    <message>
        <source>Eliminar item</source>
        <translation>Eliminar ítem</translation>
    </message>
    <message>
        <source>Itálica</source>
        <translation>Cursiva</translation>
    </message>
</context>
<context>
    <name>VCNuevaTablaWizard</name>
    <message>
        <source>Nombre del indice:</source>
        <translation>Nombre del índice:</translation>
    </message>
</context>
<context>
    <name>VCEditScript</name>
    <message>
        <source>Numerar lineas</source>
        <translation>Numerar líneas</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>Documento PDF</translation>
    </message>
</context>
<context>
    <name>VCFuncionesModel</name>
    <message>
        <source>Descripción-</source>
        <translation>Descripción</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>Esta seguro de eliminar el objeto %1: %2</source>
        <translation>¿Está seguro de eliminar el objeto %1: %2?</translation>
    </message>
</context>
<context>
    <name>VCInstalacionPermisosFinPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;			  Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicacion.&lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;			  Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicación.&lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaModel</name>
    <message>
        <source>Indice</source>
        <translation>Índice</translation>
    </message>
</context>
<context>
    <name>VCDlgAcercaDe</name>
    <message>
        <source>Version: %1&lt;br/&gt;</source>
        <translation>Versión: %1&lt;br/&gt;</translation>
    </message>
</context>
<context>
    <name>VCDlgConfigSerialPort</name>
    <message>
        <source>DataBits:</source>
        <translation>Bits de datos:</translation>
    </message>
    <message>
        <source>StopBits:</source>
        <translation>Bits de parada:</translation>
    </message>
    <message>
        <source>FlowControl:</source>
        <translation>Control de flujo:</translation>
    </message>
    <message>
        <source>Timeout(segs):</source>
        <translation>Espera (s):</translation>
    </message>
    <message>
        <source>Test...</source>
        <translation>Probar...</translation>
    </message>
</context>
<context>
    <name>VCDlgTestSerialPort</name>
    <message>
        <source>Codecs:</source>
        <translation>Codificación:</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoModel</name>
    <message>
        <source>Indice</source>
        <translation>Índice</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoTabView</name>
    <message>
        <source>Main</source>
        <translation>Principal</translation>
    </message>
    <message>
        <source>¿Esta seguro de eliminar los subobjetos seleccionados?</source>
        <translation>¿Está seguro de eliminar los subobjetos seleccionados?</translation>
    </message>
</context>
<context>
    <name>VCMainWindowDezAzodaz</name>
    <message>
        <source>&amp;Ventana</source>
        <translation>V&amp;entana</translation>
    </message>
    <message>
        <source>&amp;Mosaico</source>
        <translation>Mosaic&amp;o</translation>
    </message>
    <message>
        <source>&amp;Siguiente</source>
        <translation>Si&amp;guiente</translation>
    </message>
    <message>
        <source>&amp;Cerrar</source>
        <translation>Ce&amp;rrar</translation>
    </message>
    <message>
        <source>&amp;Cerrar todas</source>
        <translation>Cerrar to&amp;das</translation>
    </message>
</context>
<context>
    <name>VCMainWindowMap</name>
    <message>
        <source> Unavailable</source>
        <translation> no disponible</translation>
    </message>
</context>
<context>
    <name>VCMenuListas</name>
    <message>
        <source>&amp;Multipartir</source>
        <translation>Mul&amp;tipartir</translation>
    </message>
    <message>
        <source>&amp;Campos duplicados...</source>
        <translation>Campos dup&amp;licados...</translation>
    </message>
    <message>
        <source>&amp;Modificar campo...</source>
        <translation>Mo&amp;dificar campo...</translation>
    </message>
    <message>
        <source>M&amp;odificar campo si...</source>
        <translation>Modificar campo &amp;si...</translation>
    </message>
    <message>
        <source>&amp;Generar vista con los seleccionados</source>
        <translation>Gener&amp;ar vista con los seleccionados</translation>
    </message>
    <message>
        <source>&amp;Generar vista con otro visor</source>
        <translation>Generar vista con otro &amp;visor</translation>
    </message>
    <message>
        <source>&amp;Imprimir</source>
        <translation>Imp&amp;rimir</translation>
    </message>
    <message>
        <source>&amp;Restaurar configuración</source>
        <translation>Restaurar co&amp;nfiguración</translation>
    </message>
</context>
<context>
    <name>VCSolucionScene</name>
    <message>
        <source>Los proyectos de datos no puede heredar de los de aplicación</source>
        <translation>Los proyectos de datos no pueden heredar de los de aplicación</translation>
    </message>
</context>
<context>
    <name>VCSolucionView</name>
    <message>
        <source>Esquema de solucion</source>
        <translation>Esquema de solución</translation>
    </message>
</context>
<context>
    <name>VCMapTuboEditView</name>
    <message>
        <source>Capilares automaticos</source>
        <translation>Capilares automáticos</translation>
    </message>
</context>
<context>
    <name>VCDownloadWidget</name>
    <message>
        <source>Download cancelled</source>
        <translation>Descarga cancelada</translation>
    </message>
    <message>
        <source>Download interrupted</source>
        <translation>Descarga interrumpida</translation>
    </message>
</context>
<context>
    <name>VCNetworkCookieJar</name>
    <message>
        <source>Solo de sitios a los que navege</source>
        <translation>Solo de sitios a los que navegue</translation>
    </message>
</context>
<context>
    <name>VCWebConfigDlg</name>
    <message>
        <source>Fuente estandar</source>
        <translation>Fuente estándar</translation>
    </message>
</context>
<context>
    <name>VCWebFeaturePermissionBar</name>
    <message>
        <source>usar la camara</source>
        <translation>usar la cámara</translation>
    </message>
    <message>
        <source>usar la camara y el micrófono</source>
        <translation>usar la cámara y el micrófono</translation>
    </message>
</context>
<context>
    <name>VCWebNetworkAccessManager</name>
    <message>
        <source>&lt;qt&gt;Introducir usuario y contraseña para &quot;%1&quot; at %2&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;Introducir usuario y contraseña para &quot;%1&quot; en %2&lt;/qt&gt;</translation>
    </message>
</context>
</TS>
