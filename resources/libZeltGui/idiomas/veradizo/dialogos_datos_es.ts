<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="es_ES" sourcelanguage="en">
<context>
    <name>VERDConnectionDialog</name>
    <message>
        <source>Connected</source>
        <translation>Conectada</translation>
    </message>
    <message>
        <source>Disconnected</source>
        <translation>Desconectada</translation>
    </message>
    <message>
        <source>db%1</source>
        <translation>bd%1</translation>
    </message>
    <message>
        <source>Connection error</source>
        <translation>Error de conexión</translation>
    </message>
    <message>
        <source>Could not load %1 database driver.</source>
        <translation>No se puede cargar el controlador de base de datos %1.</translation>
    </message>
    <message>
        <source>Are you sure to remove SQL connection %1?</source>
        <translation>¿Quiere eliminar la conexión SQL %1?</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialog</name>
    <message>
        <source>File name</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>Http URL</source>
        <translation>URL de HTTP</translation>
    </message>
    <message>
        <source>Ftp URL</source>
        <translation>URL de FTP</translation>
    </message>
    <message>
        <source>Parameter ID</source>
        <translation>ID del parámetro</translation>
    </message>
    <message>
        <source>Group ID</source>
        <translation>ID del grupo</translation>
    </message>
    <message>
        <source>Parent datasource ID</source>
        <translation>ID del origen padre</translation>
    </message>
    <message>
        <source>DataSource%1</source>
        <translation>Origen%1</translation>
    </message>
    <message>
        <source>Are you sure to remove datasource %1?</source>
        <translation>¿Quiere eliminar el origen de datos %1?</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Invalid parent ID: %1</source>
        <translation>ID del padre no válido: %1</translation>
    </message>
    <message>
        <source>Column id</source>
        <translation>Columna</translation>
    </message>
    <message>
        <source>Description</source>
        <translation>Descripción</translation>
    </message>
    <message>
        <source>Connection OK</source>
        <translation>Conexión correcta</translation>
    </message>
    <message>
        <source>Connection succeded!</source>
        <translation>La conexión se ha establecido.</translation>
    </message>
    <message>
        <source>Connection error</source>
        <translation>Error de conexión</translation>
    </message>
    <message>
        <source>SQL Error %1</source>
        <translation>Error de SQL %1</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceDialogUI</name>
    <message>
        <source>Data source settings</source>
        <translation>Configuración de los orígenes de datos</translation>
    </message>
    <message>
        <source>Data sources</source>
        <translation>Orígenes de datos</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Data source properties</source>
        <translation>Propiedades del origen de datos</translation>
    </message>
    <message>
        <source>Data source type</source>
        <translation>Tipo de origen</translation>
    </message>
    <message>
        <source>SQL query</source>
        <translation>Consulta SQL</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>XML</source>
        <translation>XML</translation>
    </message>
    <message>
        <source>String list</source>
        <translation>Lista de textos</translation>
    </message>
    <message>
        <source>Item model</source>
        <translation>Modelo de datos</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>Enabled</source>
        <translation>Activo</translation>
    </message>
    <message>
        <source>Data source ID</source>
        <translation>ID del origen</translation>
    </message>
    <message>
        <source>Parent datasource</source>
        <translation>Origen padre</translation>
    </message>
    <message>
        <source>Opening/running role</source>
        <translation>Cuándo se abre</translation>
    </message>
    <message>
        <source>Begining of the report</source>
        <translation>Al empezar el informe</translation>
    </message>
    <message>
        <source>Child datasource (subquery)</source>
        <translation>Origen hijo (subconsulta)</translation>
    </message>
    <message>
        <source>When group change</source>
        <translation>Al cambiar un grupo</translation>
    </message>
    <message>
        <source>Subreport iteration</source>
        <translation>Iteración de subinformes</translation>
    </message>
    <message>
        <source>Primary key column index</source>
        <translation>Columna de la clave</translation>
    </message>
    <message>
        <source>Location type</source>
        <translation>Ubicación</translation>
    </message>
    <message>
        <source>Static</source>
        <translation>Estática</translation>
    </message>
    <message>
        <source>File</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>Http</source>
        <translation>HTTP</translation>
    </message>
    <message>
        <source>Ftp</source>
        <translation>FTP</translation>
    </message>
    <message>
        <source>Parameter</source>
        <translation>Parámetro</translation>
    </message>
    <message>
        <source>Allow empty data source</source>
        <translation>Admitir un origen sin datos</translation>
    </message>
    <message>
        <source>File name</source>
        <translation>Fichero</translation>
    </message>
    <message>
        <source>SQL Query</source>
        <translation>Consulta SQL</translation>
    </message>
    <message>
        <source>Identification</source>
        <translation>Identificación</translation>
    </message>
    <message>
        <source>Connection ID</source>
        <translation>ID de la conexión</translation>
    </message>
    <message>
        <source>Query</source>
        <translation>Consulta</translation>
    </message>
    <message>
        <source>Test Query</source>
        <translation>Probar la consulta</translation>
    </message>
    <message>
        <source>Database connection</source>
        <translation>Conexión a la base de datos</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Connection options</source>
        <translation>Opciones de conexión</translation>
    </message>
    <message>
        <source>Forward only mode</source>
        <translation>Solo hacia delante</translation>
    </message>
    <message>
        <source>Force update on stepping backward in relation</source>
        <translation>Actualizar al retroceder en la relación</translation>
    </message>
    <message>
        <source>Use private database connection</source>
        <translation>Usar una conexión propia</translation>
    </message>
    <message>
        <source>Private connection parameters</source>
        <translation>Parámetros de la conexión propia</translation>
    </message>
    <message>
        <source>Driver</source>
        <translation>Controlador</translation>
    </message>
    <message>
        <source>Port</source>
        <translation>Puerto</translation>
    </message>
    <message>
        <source>Default</source>
        <translation>Por defecto</translation>
    </message>
    <message>
        <source>Host</source>
        <translation>Servidor</translation>
    </message>
    <message>
        <source>Database</source>
        <translation>Base de datos</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>Usuario</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Contraseña</translation>
    </message>
    <message>
        <source>Test</source>
        <translation>Probar</translation>
    </message>
    <message>
        <source>Query test</source>
        <translation>Prueba de la consulta</translation>
    </message>
    <message>
        <source>Text datasource</source>
        <translation>Origen de datos de texto</translation>
    </message>
    <message>
        <source>Column delimiter:</source>
        <translation>Separador de columnas:</translation>
    </message>
    <message>
        <source>Tab</source>
        <translation>Tabulador</translation>
    </message>
    <message>
        <source>Comma</source>
        <translation>Coma</translation>
    </message>
    <message>
        <source>Semicolon</source>
        <translation>Punto y coma</translation>
    </message>
    <message>
        <source>Space</source>
        <translation>Espacio</translation>
    </message>
    <message>
        <source>Vertical bar</source>
        <translation>Barra vertical</translation>
    </message>
    <message>
        <source>Custom delimiter character:</source>
        <translation>Carácter separador:</translation>
    </message>
    <message>
        <source>Encoding</source>
        <translation>Codificación</translation>
    </message>
    <message>
        <source>First row as column header</source>
        <translation>La primera fila da nombre a las columnas</translation>
    </message>
    <message>
        <source>Static text:</source>
        <translation>Texto estático:</translation>
    </message>
    <message>
        <source>XML datasource</source>
        <translation>Origen de datos XML</translation>
    </message>
    <message>
        <source>Static XML string</source>
        <translation>XML estático</translation>
    </message>
    <message>
        <source>QStringList datasource</source>
        <translation>Origen de datos de lista de textos</translation>
    </message>
    <message>
        <source>String list ID:</source>
        <translation>ID de la lista:</translation>
    </message>
    <message>
        <source>Item model datasource</source>
        <translation>Origen de datos de modelo</translation>
    </message>
    <message>
        <source>Item model ID</source>
        <translation>ID del modelo</translation>
    </message>
    <message>
        <source>Use model appearance roles</source>
        <translation>Usar el aspecto que da el modelo</translation>
    </message>
    <message>
        <source>Relation Data Specification</source>
        <translation>Especificación de la relación</translation>
    </message>
    <message>
        <source>Custom datasource</source>
        <translation>Origen de datos personalizado</translation>
    </message>
    <message>
        <source>Custom specification:</source>
        <translation>Especificación:</translation>
    </message>
    <message>
        <source>Description:</source>
        <translation>Descripción:</translation>
    </message>
    <message>
        <source>Columns</source>
        <translation>Columnas</translation>
    </message>
</context>
<context>
    <name>VERDDataSourceTypeDialogUI</name>
    <message>
        <source>Datasource type</source>
        <translation>Tipo de origen de datos</translation>
    </message>
    <message>
        <source>Datasource types</source>
        <translation>Tipos de origen</translation>
    </message>
    <message>
        <source>SQL query</source>
        <translation>Consulta SQL</translation>
    </message>
    <message>
        <source>Text</source>
        <translation>Texto</translation>
    </message>
    <message>
        <source>XML</source>
        <translation>XML</translation>
    </message>
    <message>
        <source>String list</source>
        <translation>Lista de textos</translation>
    </message>
    <message>
        <source>Item model</source>
        <translation>Modelo de datos</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>Create</source>
        <translation>Crear</translation>
    </message>
    <message>
        <source>Cancel</source>
        <translation>Cancelar</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialog</name>
    <message>
        <source>Are you sure to remove an already existed detail section:
%1?</source>
        <translation>¿Quiere eliminar esta sección de detalle?
%1</translation>
    </message>
    <message>
        <source>Invalid data</source>
        <translation>Datos no válidos</translation>
    </message>
    <message>
        <source>Primary and secondary data source must be different.</source>
        <translation>El origen de datos principal y el secundario deben ser distintos.</translation>
    </message>
</context>
<context>
    <name>VERDDetailDialogUI</name>
    <message>
        <source>Detail settings</source>
        <translation>Configuración de los detalles</translation>
    </message>
    <message>
        <source>Details</source>
        <translation>Detalles</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>Detail properties</source>
        <translation>Propiedades del detalle</translation>
    </message>
    <message>
        <source>Detail ID</source>
        <translation>ID del detalle</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Data source</source>
        <translation>Origen de datos</translation>
    </message>
    <message>
        <source>Page break</source>
        <translation>Salto de página</translation>
    </message>
    <message>
        <source>Break condition (logical expression)</source>
        <translation>Condición de salto (expresión lógica)</translation>
    </message>
    <message>
        <source>Starts on new page</source>
        <translation>Empieza en página nueva</translation>
    </message>
    <message>
        <source>Special</source>
        <translation>Especial</translation>
    </message>
    <message>
        <source>Secondary data source</source>
        <translation>Origen de datos secundario</translation>
    </message>
    <message>
        <source>Alternating rows</source>
        <translation>Filas alternas</translation>
    </message>
    <message>
        <source>Alternating mode</source>
        <translation>Filas resaltadas</translation>
    </message>
    <message>
        <source>Disabled</source>
        <translation>Ninguna</translation>
    </message>
    <message>
        <source>Odd rows</source>
        <translation>Filas impares</translation>
    </message>
    <message>
        <source>Even rows</source>
        <translation>Filas pares</translation>
    </message>
    <message>
        <source>Use default background color</source>
        <translation>Usar el color de fondo por defecto</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Groups...</source>
        <translation>Grupos...</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialog</name>
    <message>
        <source>Data grouping [%1]</source>
        <translation>Agrupación de datos [%1]</translation>
    </message>
    <message>
        <source>Group%1</source>
        <translation>Grupo%1</translation>
    </message>
    <message>
        <source>Are you sure to remove group(s):%1?</source>
        <translation>¿Quiere eliminar estos grupos?%1</translation>
    </message>
</context>
<context>
    <name>VERDGroupDialogUI</name>
    <message>
        <source>Dialog</source>
        <translation>Diálogo</translation>
    </message>
    <message>
        <source>Groups</source>
        <translation>Grupos</translation>
    </message>
    <message>
        <source>Group settings</source>
        <translation>Configuración del grupo</translation>
    </message>
    <message>
        <source>Identify</source>
        <translation>Identificación</translation>
    </message>
    <message>
        <source>Group ID</source>
        <translation>ID del grupo</translation>
    </message>
    <message>
        <source>Group expression</source>
        <translation>Expresión del grupo</translation>
    </message>
    <message>
        <source>Header and Footer</source>
        <translation>Cabecera y pie</translation>
    </message>
    <message>
        <source>Group header</source>
        <translation>Cabecera de grupo</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Group footer</source>
        <translation>Pie de grupo</translation>
    </message>
    <message>
        <source>Reprint header on new page</source>
        <translation>Repetir la cabecera en cada página</translation>
    </message>
    <message>
        <source>Page break</source>
        <translation>Salto de página</translation>
    </message>
    <message>
        <source>Break condition (logical expression)</source>
        <translation>Condición de salto (expresión lógica)</translation>
    </message>
    <message>
        <source>Always starts on new page</source>
        <translation>Empieza siempre en página nueva</translation>
    </message>
    <message>
        <source>Reset variables</source>
        <translation>Variables que reinicia</translation>
    </message>
</context>
<context>
    <name>VERDListDialog</name>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>The ID %1 is used more than once.</source>
        <translation>El ID %1 se usa más de una vez.</translation>
    </message>
    <message>
        <source>Remove warning</source>
        <translation>Confirmar eliminación</translation>
    </message>
</context>
<context>
    <name>VERDOpenFromDBDialogUI</name>
    <message>
        <source>Open report from database</source>
        <translation>Abrir informe de una base de datos</translation>
    </message>
    <message>
        <source>Connection</source>
        <translation>Conexión</translation>
    </message>
    <message>
        <source>Used connection:</source>
        <translation>Conexión:</translation>
    </message>
    <message>
        <source>Report location</source>
        <translation>Ubicación del informe</translation>
    </message>
    <message>
        <source>Table name:</source>
        <translation>Tabla:</translation>
    </message>
    <message>
        <source>Report column name:</source>
        <translation>Columna del informe:</translation>
    </message>
    <message>
        <source>Key column name:</source>
        <translation>Columna de la clave:</translation>
    </message>
    <message>
        <source>Key value / ID:</source>
        <translation>Valor de la clave / ID:</translation>
    </message>
</context>
<context>
    <name>VERDPageDialog</name>
    <message>
        <source>Label size must be valid, please set label settings correctly.</source>
        <translation>Indique un ancho y un alto válidos para las etiquetas.</translation>
    </message>
    <message>
        <source>Please name the table of contents file without a folder. It is written into %1.</source>
        <translation>Dé al fichero del índice un nombre sin carpeta. Se escribe en %1.</translation>
    </message>
    <message>
        <source>Please set the number of label rows and columns.</source>
        <translation>Indique el número de filas y de columnas de etiquetas.</translation>
    </message>
    <message>
        <source>In label mode the headers and footers are not allowed sections.</source>
        <translation>Un informe de etiquetas no puede tener cabeceras ni pies.</translation>
    </message>
    <message>
        <source>Settings error</source>
        <translation>Error de configuración</translation>
    </message>
</context>
<context>
    <name>VERDPageDialogUI</name>
    <message>
        <source>Report and page settings</source>
        <translation>Configuración del informe y de la página</translation>
    </message>
    <message>
        <source>General</source>
        <translation>General</translation>
    </message>
    <message>
        <source>General options</source>
        <translation>Opciones generales</translation>
    </message>
    <message>
        <source>Report name</source>
        <translation>Nombre del informe</translation>
    </message>
    <message>
        <source>Report type</source>
        <translation>Tipo de informe</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>Informe</translation>
    </message>
    <message>
        <source>Text document</source>
        <translation>Documento de texto</translation>
    </message>
    <message>
        <source>Label</source>
        <translation>Etiquetas</translation>
    </message>
    <message>
        <source>File encoding</source>
        <translation>Codificación del fichero</translation>
    </message>
    <message>
        <source>Background color</source>
        <translation>Color de fondo</translation>
    </message>
    <message>
        <source>Default Font</source>
        <translation>Fuente por defecto</translation>
    </message>
    <message>
        <source>Font family</source>
        <translation>Familia</translation>
    </message>
    <message>
        <source>Point size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Style</source>
        <translation>Estilo</translation>
    </message>
    <message>
        <source>Bold</source>
        <translation>Negrita</translation>
    </message>
    <message>
        <source>Italic</source>
        <translation>Cursiva</translation>
    </message>
    <message>
        <source>Underline</source>
        <translation>Subrayado</translation>
    </message>
    <message>
        <source>Strikeout</source>
        <translation>Tachado</translation>
    </message>
    <message>
        <source>Working mode</source>
        <translation>Funcionamiento</translation>
    </message>
    <message>
        <source>Double pass mode</source>
        <translation>Doble pasada</translation>
    </message>
    <message>
        <source>Data trimming</source>
        <translation>Los pies muestran el último registro impreso</translation>
    </message>
    <message>
        <source>Subreports start on new page</source>
        <translation>Los subinformes empiezan en página nueva</translation>
    </message>
    <message>
        <source>Update current data source variables only</source>
        <translation>Actualizar solo las variables del origen en curso</translation>
    </message>
    <message>
        <source>Page size and margins</source>
        <translation>Tamaño y márgenes</translation>
    </message>
    <message>
        <source>Page size</source>
        <translation>Tamaño de página</translation>
    </message>
    <message>
        <source>Size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Width</source>
        <translation>Ancho</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source>Endless paper</source>
        <translation>Papel continuo</translation>
    </message>
    <message>
        <source>Margins</source>
        <translation>Márgenes</translation>
    </message>
    <message>
        <source>Top</source>
        <translation>Superior</translation>
    </message>
    <message>
        <source>Bottom</source>
        <translation>Inferior</translation>
    </message>
    <message>
        <source>Left</source>
        <translation>Izquierdo</translation>
    </message>
    <message>
        <source>Right</source>
        <translation>Derecho</translation>
    </message>
    <message>
        <source>Orientation</source>
        <translation>Orientación</translation>
    </message>
    <message>
        <source>Portrait</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Landscape</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Sections</source>
        <translation>Secciones</translation>
    </message>
    <message>
        <source>Headers and footers</source>
        <translation>Cabeceras y pies</translation>
    </message>
    <message>
        <source>Page header</source>
        <translation>Cabecera de página</translation>
    </message>
    <message>
        <source>Report header</source>
        <translation>Cabecera del informe</translation>
    </message>
    <message>
        <source>Page footer</source>
        <translation>Pie de página</translation>
    </message>
    <message>
        <source>Report footer</source>
        <translation>Pie del informe</translation>
    </message>
    <message>
        <source>Zone settings</source>
        <translation>Zonas</translation>
    </message>
    <message>
        <source>Zone spacing:</source>
        <translation>Separación entre zonas:</translation>
    </message>
    <message>
        <source>Page break is allowed between zones</source>
        <translation>Permitir el salto de página entre zonas</translation>
    </message>
    <message>
        <source>Language</source>
        <translation>Idiomas</translation>
    </message>
    <message>
        <source>Report languages</source>
        <translation>Idiomas del informe</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Up</source>
        <translation>Subir</translation>
    </message>
    <message>
        <source>Down</source>
        <translation>Bajar</translation>
    </message>
    <message>
        <source>Multi language role if missing translation</source>
        <translation>Cuando falta una traducción</translation>
    </message>
    <message>
        <source>Use default language</source>
        <translation>Usar el idioma por defecto</translation>
    </message>
    <message>
        <source>Leave blank</source>
        <translation>Dejar en blanco</translation>
    </message>
    <message>
        <source>HTML options</source>
        <translation>HTML</translation>
    </message>
    <message>
        <source>Body style options</source>
        <translation>Estilo del cuerpo</translation>
    </message>
    <message>
        <source>General head options</source>
        <translation>Opciones generales de la cabecera</translation>
    </message>
    <message>
        <source>Table of contents</source>
        <translation>Índice</translation>
    </message>
    <message>
        <source>Generation</source>
        <translation>Generación</translation>
    </message>
    <message>
        <source>Generate table of contents file</source>
        <translation>Generar el fichero del índice</translation>
    </message>
    <message>
        <source>Reset table of contents before generation</source>
        <translation>Vaciar el índice antes de generarlo</translation>
    </message>
    <message>
        <source>Include group headers</source>
        <translation>Incluir las cabeceras de grupo</translation>
    </message>
    <message>
        <source>Include group footers</source>
        <translation>Incluir los pies de grupo</translation>
    </message>
    <message>
        <source>Include details</source>
        <translation>Incluir los detalles</translation>
    </message>
    <message>
        <source>Include report header</source>
        <translation>Incluir la cabecera del informe</translation>
    </message>
    <message>
        <source>Include report footer</source>
        <translation>Incluir el pie del informe</translation>
    </message>
    <message>
        <source>Output file</source>
        <translation>Fichero de salida</translation>
    </message>
    <message>
        <source>Table of contents file name:</source>
        <translation>Fichero del índice:</translation>
    </message>
    <message>
        <source>Label size</source>
        <translation>Tamaño de la etiqueta</translation>
    </message>
    <message>
        <source>Width:</source>
        <translation>Ancho:</translation>
    </message>
    <message>
        <source>Height:</source>
        <translation>Alto:</translation>
    </message>
    <message>
        <source>Gaps</source>
        <translation>Separaciones</translation>
    </message>
    <message>
        <source>Horizontal gap:</source>
        <translation>Horizontal:</translation>
    </message>
    <message>
        <source>Vertical gap:</source>
        <translation>Vertical:</translation>
    </message>
    <message>
        <source>Dimension</source>
        <translation>Dimensiones</translation>
    </message>
    <message>
        <source>Number of rows:</source>
        <translation>Número de filas:</translation>
    </message>
    <message>
        <source>Number of columns:</source>
        <translation>Número de columnas:</translation>
    </message>
    <message>
        <source>Direction</source>
        <translation>Dirección</translation>
    </message>
    <message>
        <source>Horizontal</source>
        <translation>Horizontal</translation>
    </message>
    <message>
        <source>Vertical</source>
        <translation>Vertical</translation>
    </message>
    <message>
        <source>Custom data</source>
        <translation>Datos propios</translation>
    </message>
    <message>
        <source>Custom report data:</source>
        <translation>Datos propios del informe:</translation>
    </message>
</context>
<context>
    <name>VERDPanelButtonsUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Move up</source>
        <translation>Subir</translation>
    </message>
    <message>
        <source>Move down</source>
        <translation>Bajar</translation>
    </message>
</context>
<context>
    <name>VERDParameterEditor</name>
    <message>
        <source>Open parameter file</source>
        <translation>Abrir fichero de parámetros</translation>
    </message>
</context>
<context>
    <name>VERDParameterEditorUI</name>
    <message>
        <source>Form</source>
        <translation>Formulario</translation>
    </message>
    <message>
        <source>Name</source>
        <translation>Nombre</translation>
    </message>
    <message>
        <source>Value</source>
        <translation>Valor</translation>
    </message>
    <message>
        <source>Load from file...</source>
        <translation>Cargar de un fichero...</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialog</name>
    <message>
        <source>Open Directory</source>
        <translation>Abrir carpeta</translation>
    </message>
</context>
<context>
    <name>VERDPreferencesDialogUI</name>
    <message>
        <source>Preferences</source>
        <translation>Preferencias</translation>
    </message>
    <message>
        <source>Report editor</source>
        <translation>Editor de informes</translation>
    </message>
    <message>
        <source>Default font</source>
        <translation>Fuente por defecto</translation>
    </message>
    <message>
        <source>Family</source>
        <translation>Familia</translation>
    </message>
    <message>
        <source>Point size</source>
        <translation>Tamaño</translation>
    </message>
    <message>
        <source>Font sample</source>
        <translation>Muestra</translation>
    </message>
    <message>
        <source>Default grid</source>
        <translation>Cuadrícula por defecto</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>Visible</translation>
    </message>
    <message>
        <source>Grid X</source>
        <translation>Paso X</translation>
    </message>
    <message>
        <source>Snap to grid</source>
        <translation>Ajustar a la cuadrícula</translation>
    </message>
    <message>
        <source>Grid Y</source>
        <translation>Paso Y</translation>
    </message>
    <message>
        <source>Reset grid</source>
        <translation>Restablecer cuadrícula</translation>
    </message>
    <message>
        <source>Default item sizes</source>
        <translation>Tamaño por defecto de los elementos</translation>
    </message>
    <message>
        <source>Field width</source>
        <translation>Ancho del campo</translation>
    </message>
    <message>
        <source> px</source>
        <translation> px</translation>
    </message>
    <message>
        <source>Field text</source>
        <translation>Texto del campo</translation>
    </message>
    <message>
        <source>Field height</source>
        <translation>Alto del campo</translation>
    </message>
    <message>
        <source>Files and paths</source>
        <translation>Ficheros y carpetas</translation>
    </message>
    <message>
        <source>Default directories</source>
        <translation>Carpetas por defecto</translation>
    </message>
    <message>
        <source>Report directory:</source>
        <translation>Informes:</translation>
    </message>
    <message>
        <source>Output directory:</source>
        <translation>Salida:</translation>
    </message>
    <message>
        <source>Template directory:</source>
        <translation>Plantillas:</translation>
    </message>
    <message>
        <source>Zint directory:</source>
        <translation>Zint:</translation>
    </message>
    <message>
        <source>Counters</source>
        <translation>Contadores</translation>
    </message>
    <message>
        <source>Output file counter:</source>
        <translation>Contador de ficheros de salida:</translation>
    </message>
    <message>
        <source>HTML Output</source>
        <translation>Salida HTML</translation>
    </message>
    <message>
        <source>Sections build from one table</source>
        <translation>Las secciones forman una sola tabla</translation>
    </message>
    <message>
        <source>Sections build from multiple tables</source>
        <translation>Las secciones forman varias tablas</translation>
    </message>
    <message>
        <source>CSS file:</source>
        <translation>Fichero CSS:</translation>
    </message>
    <message>
        <source>Misc</source>
        <translation>Varios</translation>
    </message>
    <message>
        <source>Miscellaneous</source>
        <translation>Varios</translation>
    </message>
    <message>
        <source>Open report windows maximized</source>
        <translation>Abrir maximizadas las ventanas de los informes</translation>
    </message>
    <message>
        <source>Encode stored database connection passwords</source>
        <translation>Codificar las contraseñas guardadas de las conexiones</translation>
    </message>
    <message>
        <source>Printer</source>
        <translation>Impresora</translation>
    </message>
    <message>
        <source>Printer resolution</source>
        <translation>Resolución</translation>
    </message>
    <message>
        <source>High resolution</source>
        <translation>Alta resolución</translation>
    </message>
    <message>
        <source>Screen resolution</source>
        <translation>Resolución de pantalla</translation>
    </message>
    <message>
        <source>Printer DPI</source>
        <translation>Puntos por pulgada</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Default printer name</source>
        <translation>Impresora por defecto</translation>
    </message>
    <message>
        <source>Print without printer dialog</source>
        <translation>Imprimir sin el diálogo de impresión</translation>
    </message>
    <message>
        <source>Custom</source>
        <translation>Personalizado</translation>
    </message>
    <message>
        <source>Custom settings:</source>
        <translation>Ajustes personalizados:</translation>
    </message>
</context>
<context>
    <name>VERDSectionDialogUI</name>
    <message>
        <source>Report section settings</source>
        <translation>Configuración de la sección</translation>
    </message>
    <message>
        <source>Section</source>
        <translation>Sección</translation>
    </message>
    <message>
        <source>Section type:</source>
        <translation>Tipo de sección:</translation>
    </message>
    <message>
        <source>Section ID:</source>
        <translation>ID de la sección:</translation>
    </message>
    <message>
        <source>Dimension</source>
        <translation>Dimensiones</translation>
    </message>
    <message>
        <source>Height</source>
        <translation>Alto</translation>
    </message>
    <message>
        <source> mm</source>
        <translation> mm</translation>
    </message>
    <message>
        <source>Break tolerance:</source>
        <translation>Tolerancia de salto:</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Automatic height</source>
        <translation>Altura automática</translation>
    </message>
    <message>
        <source>Hide section if content is blank</source>
        <translation>Ocultar la sección si no tiene contenido</translation>
    </message>
    <message>
        <source>Break to next page if singular</source>
        <translation>Pasar a la página siguiente si queda sola</translation>
    </message>
    <message>
        <source>Starts on new page</source>
        <translation>Empieza en página nueva</translation>
    </message>
    <message>
        <source>Anchor to page footer</source>
        <translation>Anclar al pie de página</translation>
    </message>
</context>
<context>
    <name>VERDSqlConnectionDialogUI</name>
    <message>
        <source>Database connections</source>
        <translation>Conexiones a bases de datos</translation>
    </message>
    <message>
        <source>Connections</source>
        <translation>Conexiones</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Connection properties</source>
        <translation>Propiedades de la conexión</translation>
    </message>
    <message>
        <source>Database driver</source>
        <translation>Controlador</translation>
    </message>
    <message>
        <source>Connection name</source>
        <translation>Nombre de la conexión</translation>
    </message>
    <message>
        <source>Host name (IP address)</source>
        <translation>Servidor (dirección IP)</translation>
    </message>
    <message>
        <source>Database name</source>
        <translation>Base de datos</translation>
    </message>
    <message>
        <source>Username</source>
        <translation>Usuario</translation>
    </message>
    <message>
        <source>Password</source>
        <translation>Contraseña</translation>
    </message>
    <message>
        <source>Port</source>
        <translation>Puerto</translation>
    </message>
    <message>
        <source>Default</source>
        <translation>Por defecto</translation>
    </message>
    <message>
        <source>Options</source>
        <translation>Opciones</translation>
    </message>
    <message>
        <source>Status</source>
        <translation>Estado</translation>
    </message>
    <message>
        <source>Connect</source>
        <translation>Conectar</translation>
    </message>
</context>
<context>
    <name>VERDVariableDialog</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
    <message>
        <source>Expression</source>
        <translation>Expresión</translation>
    </message>
    <message>
        <source>Function</source>
        <translation>Función</translation>
    </message>
    <message>
        <source>Scope</source>
        <translation>Ámbito</translation>
    </message>
    <message>
        <source>Init.val.</source>
        <translation>Valor inicial</translation>
    </message>
    <message>
        <source>var%1</source>
        <translation>var%1</translation>
    </message>
    <message>
        <source>Report</source>
        <translation>Informe</translation>
    </message>
    <message>
        <source>Page</source>
        <translation>Página</translation>
    </message>
    <message>
        <source>Group</source>
        <translation>Grupo</translation>
    </message>
</context>
<context>
    <name>VERDVariableDialogUI</name>
    <message>
        <source>Variable settings</source>
        <translation>Configuración de las variables</translation>
    </message>
    <message>
        <source>Add</source>
        <translation>Añadir</translation>
    </message>
    <message>
        <source>Remove</source>
        <translation>Eliminar</translation>
    </message>
    <message>
        <source>Variable properties</source>
        <translation>Propiedades de la variable</translation>
    </message>
    <message>
        <source>Variable ID</source>
        <translation>ID de la variable</translation>
    </message>
    <message>
        <source>Variable expression</source>
        <translation>Expresión</translation>
    </message>
    <message>
        <source>Function type</source>
        <translation>Función</translation>
    </message>
    <message>
        <source>Reset scope</source>
        <translation>Ámbito de reinicio</translation>
    </message>
    <message>
        <source>Initial value</source>
        <translation>Valor inicial</translation>
    </message>
</context>
</TS>
