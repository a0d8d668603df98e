<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>AyudaComando</name>
    <message>
        <source>%1 (opcional)</source>
        <translation>%1 (optional)</translation>
    </message>
    <message>
        <source>Si la variable no existe, se crea.</source>
        <translation>The variable is created if it doesn&apos;t exist.</translation>
    </message>
    <message>
        <source>Puede usarse con cualquier origen.</source>
        <translation>May be used with any source.</translation>
    </message>
    <message>
        <source>Origen que necesita: %1.</source>
        <translation>Source that it needs: %1.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, con el mismo origen.</source>
        <translation>Has nested lines, with the same source.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen depende del objeto elegido.</source>
        <translation>Has nested lines, whose source depends on the chosen object.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen es una ficha.</source>
        <translation>Has nested lines, whose source is a record.</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen es una lista.</source>
        <translation>Has nested lines, whose source is a list.</translation>
    </message>
    <message>
        <source>Necesita la interfaz: no se ejecuta en segundo plano ni en el servidor.</source>
        <translation>Needs the interface: it doesn&apos;t run in the background or on the server.</translation>
    </message>
    <message>
        <source>Parámetros</source>
        <translation>Parameters</translation>
    </message>
</context>
<context>
    <name>GridKit::Grid</name>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Ajustar anchos</source>
        <translation>Best fit</translation>
    </message>
    <message>
        <source>SUM</source>
        <translation>SUM</translation>
    </message>
    <message>
        <source>MIN</source>
        <translation>MIN</translation>
    </message>
    <message>
        <source>MAX</source>
        <translation>MAX</translation>
    </message>
    <message>
        <source>AVG</source>
        <translation>AVG</translation>
    </message>
    <message>
        <source>Orden &amp;ascendente</source>
        <translation>Sort &amp;ascending</translation>
    </message>
    <message>
        <source>Orden &amp;descendente</source>
        <translation>Sort &amp;descending</translation>
    </message>
    <message>
        <source>Sin &amp;ordenar</source>
        <translation>&amp;Unsorted</translation>
    </message>
    <message>
        <source>A&amp;grupar por esta columna</source>
        <translation>&amp;Group by this column</translation>
    </message>
    <message>
        <source>Oc&amp;ultar esta columna</source>
        <translation>&amp;Hide this column</translation>
    </message>
    <message>
        <source>&amp;Columnas</source>
        <translation>&amp;Columns</translation>
    </message>
    <message>
        <source>Filtrar por este &amp;valor</source>
        <translation>Filter by this &amp;value</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>&amp;Filter</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>Equal to</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>Not equal to</translation>
    </message>
    <message>
        <source>Contiene</source>
        <translation>Contains</translation>
    </message>
    <message>
        <source>Empieza por</source>
        <translation>Begins with</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>Less than</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>Greater than</translation>
    </message>
    <message>
        <source>Vacío</source>
        <translation>Empty</translation>
    </message>
    <message>
        <source>&amp;Quitar el filtro</source>
        <translation>&amp;Remove the filter</translation>
    </message>
    <message>
        <source>Filtrar por %1</source>
        <translation>Filter by %1</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Sum</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>Minimum</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>Maximum</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>Number of records</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>&amp;Total de esta columna</source>
        <translation>&amp;Total of this column</translation>
    </message>
    <message>
        <source>&amp;Panel de grupos</source>
        <translation>Groups &amp;panel</translation>
    </message>
    <message>
        <source>&amp;Línea de totales</source>
        <translation>Totals &amp;line</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Arrastre aquí el título de una columna para agrupar por ella</source>
        <translation>Drag a column&apos;s title here to group by it</translation>
    </message>
    <message>
        <source>(vacío)</source>
        <translation>(empty)</translation>
    </message>
</context>
<context>
    <name>Instances2</name>
    <message>
        <source>Selecciona la aplicación...</source>
        <translation>Select the application...</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>Quit</translation>
    </message>
</context>
<context>
    <name>Login2</name>
    <message>
        <source>No hay definido un usuario</source>
        <translation>There is no user</translation>
    </message>
    <message>
        <source>%1.
Revisa la configuración de %2
%3</source>
        <translation>%1.
Check the settings of %2
%3</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>Connections</translation>
    </message>
    <message>
        <source>No hay conexiones</source>
        <translation>There are no connections</translation>
    </message>
    <message>
        <source>Haz tab sobre el botón + de la barra superior</source>
        <translation>Tap the + button of the bar above</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>Connecting...</translation>
    </message>
    <message>
        <source>Nueva conexión</source>
        <translation>New connection</translation>
    </message>
    <message>
        <source>Editar conexión</source>
        <translation>Edit connection</translation>
    </message>
    <message>
        <source>Atrás</source>
        <translation>Back</translation>
    </message>
    <message>
        <source>Borrar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>Server</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>Save</translation>
    </message>
    <message>
        <source>No hay definido un servidor</source>
        <translation>There is no server</translation>
    </message>
</context>
<context>
    <name>QFileSystemModel</name>
    <message>
        <source>%1 byte(s)</source>
        <translation>%1 byte(s)</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>ninguna</source>
        <translation>none</translation>
    </message>
    <message>
        <source>lapiz</source>
        <translation>pencil</translation>
    </message>
    <message>
        <source>pincel</source>
        <translation>brush</translation>
    </message>
    <message>
        <source>rellenar con color</source>
        <translation>fill with color</translation>
    </message>
    <message>
        <source>goma de borrar</source>
        <translation>eraser</translation>
    </message>
    <message>
        <source>rectangulo</source>
        <translation>rectangle</translation>
    </message>
    <message>
        <source>importar imagen</source>
        <translation>import image</translation>
    </message>
    <message>
        <source>cambiar formato</source>
        <translation>change format</translation>
    </message>
    <message>
        <source>cambiar propiedades</source>
        <translation>change properties</translation>
    </message>
    <message>
        <source>espejo horizontal</source>
        <translation>mirror horizontally</translation>
    </message>
    <message>
        <source>espejo vertical</source>
        <translation>mirror vertically</translation>
    </message>
    <message>
        <source>girar 90 grados a la izquierda</source>
        <translation>rotate 90 degrees left</translation>
    </message>
    <message>
        <source>girar 90 grados a la derecha</source>
        <translation>rotate 90 degrees right</translation>
    </message>
    <message>
        <source>pegar imagen</source>
        <translation>paste image</translation>
    </message>
    <message>
        <source>cortar imagen</source>
        <translation>cut image</translation>
    </message>
    <message>
        <source>Crear %1</source>
        <translation>Create %1</translation>
    </message>
    <message>
        <source>Modificar %1 %2</source>
        <translation>Change %1 %2</translation>
    </message>
    <message>
        <source>Borrar %1 %2</source>
        <translation>Delete %1 %2</translation>
    </message>
    <message>
        <source>Pegar en %1 %2</source>
        <translation>Paste into %1 %2</translation>
    </message>
    <message>
        <source>Orden físico en %1 %2</source>
        <translation>Physical order in %1 %2</translation>
    </message>
    <message>
        <source>Crear objeto(s) en %1</source>
        <translation>Create object(s) in %1</translation>
    </message>
    <message>
        <source>Borrar objeto(s) de %1</source>
        <translation>Delete object(s) from %1</translation>
    </message>
    <message>
        <source>Mover objeto de %1</source>
        <translation>Move object of %1</translation>
    </message>
    <message>
        <source>Modificar carpeta de %1</source>
        <translation>Change folder of %1</translation>
    </message>
    <message>
        <source>Mover carpeta de %1</source>
        <translation>Move folder of %1</translation>
    </message>
    <message>
        <source>Cortar en %1</source>
        <translation>Cut in %1</translation>
    </message>
    <message>
        <source>Pegar en %1</source>
        <translation>Paste into %1</translation>
    </message>
    <message>
        <source>Conexión con servidor</source>
        <translation>Can&apos;t reach the server</translation>
    </message>
    <message>
        <source>Dirección krtl incorrecta</source>
        <translation>This is not a krtl address</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Ya está conectado al servidor %1</source>
        <translation>You are already connected to the server %1</translation>
    </message>
    <message>
        <source>Esta versión está anticuada. Actualiza a la nueva versión</source>
        <translation>This version is outdated. Update to the new one</translation>
    </message>
    <message>
        <source>Estás usando una versión diferente de la del servidor</source>
        <translation>Your version differs from the server&apos;s</translation>
    </message>
    <message>
        <source>Bloqueo de contraseña. Espere y reintente</source>
        <translation>The password is locked for a while. Wait and try again</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>Change password</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Introducir la nueva contraseña&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;Type the new password&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>La contraseña ha sido modificada</source>
        <translation>The password has been changed</translation>
    </message>
    <message>
        <source>Cambio de contraseña cancelado</source>
        <translation>The password has not been changed</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que cumple las políticas de seguridad establecidas</source>
        <translation>The password could not be changed: check that it meets the security policy</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que introduce la contraseña actual correcta</source>
        <translation>The password could not be changed: check that the current one is right</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Ficheros PDF (*.pdf)</source>
        <translation>PDF files (*.pdf)</translation>
    </message>
    <message>
        <source>Lo usan: %1</source>
        <translation>Used by: %1</translation>
    </message>
    <message>
        <source>Debe cambiar la contraseña</source>
        <translation>You must change your password</translation>
    </message>
</context>
<context>
    <name>StockAction</name>
    <message>
        <source>Alta de ficha</source>
        <translation>New record</translation>
    </message>
    <message>
        <source>Modificación de ficha</source>
        <translation>Edit record</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>Delete record</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>Reverse</translation>
    </message>
    <message>
        <source>Filtrar...</source>
        <translation>Filter...</translation>
    </message>
    <message>
        <source>Ordenar...</source>
        <translation>Sort...</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>Split</translation>
    </message>
    <message>
        <source>Multipartir...</source>
        <translation>Split into several...</translation>
    </message>
    <message>
        <source>Quitar de la lista el seleccionado</source>
        <translation>Take the selected one off the list</translation>
    </message>
    <message>
        <source>Campos duplicados...</source>
        <translation>Duplicate fields...</translation>
    </message>
    <message>
        <source>Modificar campo...</source>
        <translation>Change field...</translation>
    </message>
    <message>
        <source>Modificar campo condicionado...</source>
        <translation>Change field if...</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>Open the selected records in a new view</translation>
    </message>
    <message>
        <source>Maestros...</source>
        <translation>Masters...</translation>
    </message>
    <message>
        <source>Plurales...</source>
        <translation>Details...</translation>
    </message>
    <message>
        <source>Plurales de todos...</source>
        <translation>Details of all...</translation>
    </message>
    <message>
        <source>TAB</source>
        <translation>Tabs</translation>
    </message>
    <message>
        <source>MDI</source>
        <translation>MDI</translation>
    </message>
    <message>
        <source>SDI</source>
        <translation>SDI</translation>
    </message>
    <message>
        <source>Cascada</source>
        <translation>Cascade</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Cerrar todas</source>
        <translation>Close all</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>Full screen</translation>
    </message>
    <message>
        <source>Generar vista con otro visor...</source>
        <translation>Open in another kind of view...</translation>
    </message>
</context>
<context>
    <name>VCAbrirSolucionDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Abrir solución</source>
        <translation>Open solution</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>&amp;New solution...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCAvisoTablas</name>
    <message>
        <source>No se encuentra la tabla %1.</source>
        <translation>The table %1 cannot be found.</translation>
    </message>
</context>
<context>
    <name>VCBankDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Nuevo</source>
        <translation>New</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCBankDirSelectFileDialog</name>
    <message>
        <source>Scripts</source>
        <translation>Scripts</translation>
    </message>
    <message>
        <source>Aplicar macros</source>
        <translation>Apply macros</translation>
    </message>
</context>
<context>
    <name>VCCajaColoresTab</name>
    <message>
        <source>&amp;Eliminar Paleta</source>
        <translation>&amp;Remove Palette</translation>
    </message>
    <message>
        <source>Colores de la paleta</source>
        <translation>Colors of the palette</translation>
    </message>
    <message>
        <source>&amp;Añadir Paleta</source>
        <translation>&amp;Add Palette</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>Palette:</translation>
    </message>
    <message>
        <source>Paleta%1</source>
        <translation>Palette%1</translation>
    </message>
</context>
<context>
    <name>VCCajaDialog</name>
    <message>
        <source>Cada paleta y cada fuente necesita un nombre propio</source>
        <translation>Each palette and each font needs a name of its own</translation>
    </message>
    <message>
        <source>Nuevo proyecto</source>
        <translation>New project</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>Project properties</translation>
    </message>
    <message>
        <source>&amp;General</source>
        <translation>&amp;General</translation>
    </message>
    <message>
        <source>&amp;Herencia</source>
        <translation>&amp;Inheritance</translation>
    </message>
    <message>
        <source>&amp;Colores</source>
        <translation>&amp;Colors</translation>
    </message>
    <message>
        <source>&amp;Fuentes</source>
        <translation>&amp;Fonts</translation>
    </message>
    <message>
        <source>&amp;Idiomas</source>
        <translation>&amp;Languages</translation>
    </message>
    <message>
        <source>Co&amp;mentarios</source>
        <translation>Co&amp;mments</translation>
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
        <source>en</source>
        <translation>at</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Contraseña no confirmada</source>
        <translation>The passwords do not match</translation>
    </message>
    <message>
        <source>El proyecto %1 ha de tener al menos un idioma.

Se le ha añadido el idioma del sistema.</source>
        <translation>Project %1 must have at least one language.

The system&apos;s language has been added to it.</translation>
    </message>
</context>
<context>
    <name>VCCajaFontsTab</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>&amp;Eliminar Fuente</source>
        <translation>&amp;Remove Font</translation>
    </message>
    <message>
        <source>Clave</source>
        <translation>Key</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>Font</translation>
    </message>
    <message>
        <source>&amp;Añadir Fuente</source>
        <translation>&amp;Add Font</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>New</translation>
    </message>
    <message>
        <source>La clave de la fuente está vacía</source>
        <translation>The font&apos;s key is empty</translation>
    </message>
    <message>
        <source>Ya existe otra fuente con esa clave</source>
        <translation>Another font has that key</translation>
    </message>
</context>
<context>
    <name>VCCajaGeneralTab</name>
    <message>
        <source>Solución:</source>
        <translation>Solution:</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>Version:</translation>
    </message>
    <message>
        <source>Alias:</source>
        <translation>Alias:</translation>
    </message>
    <message>
        <source>Id. del fichero:</source>
        <translation>File id:</translation>
    </message>
    <message>
        <source>Guardada:</source>
        <translation>Saved:</translation>
    </message>
    <message>
        <source>Nº Historia:</source>
        <translation>History no.:</translation>
    </message>
    <message>
        <source>Icono 32x32:</source>
        <translation>Icon 32x32:</translation>
    </message>
    <message>
        <source>Icono 64x64:</source>
        <translation>Icon 64x64:</translation>
    </message>
    <message>
        <source>Protección contra edición</source>
        <translation>Protection against editing</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>Password</translation>
    </message>
    <message>
        <source>Repetir contraseña</source>
        <translation>Repeat password</translation>
    </message>
</context>
<context>
    <name>VCCajaHerenciaTab</name>
    <message>
        <source>Dejar de heredar</source>
        <translation>Stop inheriting</translation>
    </message>
    <message>
        <source>Heredar</source>
        <translation>Inherit</translation>
    </message>
    <message>
        <source>Proyectos heredados:</source>
        <translation>Inherited projects:</translation>
    </message>
    <message>
        <source>Proyectos heredables:</source>
        <translation>Projects that can be inherited:</translation>
    </message>
</context>
<context>
    <name>VCCajaIdiomasTab</name>
    <message>
        <source>Idiomas seleccionados:</source>
        <translation>Chosen languages:</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>País</source>
        <translation>Country</translation>
    </message>
    <message>
        <source>&amp;Añadir</source>
        <translation>&amp;Add</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>&amp;Remove</translation>
    </message>
    <message>
        <source>&amp;Subir</source>
        <translation>Move &amp;up</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>Move &amp;down</translation>
    </message>
</context>
<context>
    <name>VCCalculadoraWidget</name>
    <message>
        <source>Borrar</source>
        <translation>Clear</translation>
    </message>
    <message>
        <source>Borrar todo</source>
        <translation>Clear all</translation>
    </message>
    <message>
        <source>Raíz</source>
        <translation>Root</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>-</source>
        <translation>-</translation>
    </message>
    <message>
        <source>×</source>
        <translation>×</translation>
    </message>
    <message>
        <source>÷</source>
        <translation>÷</translation>
    </message>
    <message>
        <source>±</source>
        <translation>±</translation>
    </message>
    <message>
        <source>&lt;--</source>
        <translation>&lt;--</translation>
    </message>
    <message>
        <source>MC</source>
        <translation>MC</translation>
    </message>
    <message>
        <source>MR</source>
        <translation>MR</translation>
    </message>
    <message>
        <source>MS</source>
        <translation>MS</translation>
    </message>
    <message>
        <source>M+</source>
        <translation>M+</translation>
    </message>
    <message>
        <source>x²</source>
        <translation>x²</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>1/x</source>
        <translation>1/x</translation>
    </message>
    <message>
        <source>=</source>
        <translation>=</translation>
    </message>
    <message>
        <source>####</source>
        <translation>####</translation>
    </message>
</context>
<context>
    <name>VCCambiarPasswordDlg</name>
    <message>
        <source>Actual</source>
        <translation>Current</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>New</translation>
    </message>
    <message>
        <source>Repetir</source>
        <translation>Repeat</translation>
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
        <source>La contraseña nueva es idéntica a la actual</source>
        <translation>The new password is the same as the current one</translation>
    </message>
    <message>
        <source>Error de confirmación de nueva contraseña.

En &quot;Repetir contraseña&quot; debe introducir lo mismo que en &quot;Nueva contraseña&quot;</source>
        <translation>The new password has not been confirmed.

Type the same in &quot;Repeat&quot; as in &quot;New&quot;</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
    <message>
        <source>La contraseña solo puede tener letras latinas: las demás contarían todas como &quot;?&quot;</source>
        <translation>A password can only have Latin letters: all others would count as &quot;?&quot;</translation>
    </message>
</context>
<context>
    <name>VCCamposTreeModel</name>
    <message>
        <source>Icono</source>
        <translation>Icon</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCComandosDlg</name>
    <message>
        <source>Selección de comando de instrucción</source>
        <translation>Choose the instruction&apos;s command</translation>
    </message>
    <message>
        <source>Filtro:</source>
        <translation>Filter:</translation>
    </message>
</context>
<context>
    <name>VCComandosModel</name>
    <message>
        <source>Grupos y comandos</source>
        <translation>Groups and commands</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeDlg</name>
    <message>
        <source>Controles</source>
        <translation>Controls</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeModel</name>
    <message>
        <source>Tipo de control</source>
        <translation>Control type</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Barra de estado</source>
        <translation>Status bar</translation>
    </message>
</context>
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
    <name>VCDebugProcesosView</name>
    <message>
        <source>Variables locales</source>
        <translation>Local variables</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>Global variables</translation>
    </message>
    <message>
        <source>%1: %2</source>
        <translation>%1: %2</translation>
    </message>
</context>
<context>
    <name>VCDebugVariablesModel</name>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
</context>
<context>
    <name>VCDirSitioModel</name>
    <message>
        <source>Proyecto</source>
        <translation>Project</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>Fecha / Hora</source>
        <translation>Date / Time</translation>
    </message>
    <message>
        <source>Historia</source>
        <translation>History</translation>
    </message>
</context>
<context>
    <name>VCDlgAcercaDe</name>
    <message>
        <source>Acerca de Korlan %1</source>
        <translation>About Korlan %1</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Créditos</source>
        <translation>Credits</translation>
    </message>
    <message>
        <source>Advertencia: este programa está protegido por las leyes de propiedad intelectual. No puede copiarse ni distribuirse, en todo o en parte, fuera de lo que permite su licencia.</source>
        <translation>Warning: this program is protected by copyright law. It may not be copied or distributed, in whole or in part, beyond what its license allows.</translation>
    </message>
    <message>
        <source>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; Información del sistema:&lt;br&gt; Versión de Korlan: &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Versión de Qt: &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; Sistema operativo: &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Arquitectura Korlan: &lt;b&gt;%4 bits&lt;/b&gt;&lt;br&gt; Memoria total del sistema: &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; Porcentaje memoria ocupada: &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</source>
        <translation>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; System information:&lt;br&gt; Korlan version: &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Qt version: &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; Operating system: &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Korlan architecture: &lt;b&gt;%4 bits&lt;/b&gt;&lt;br&gt; Total memory: &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; Memory in use: &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA1): %1&lt;br/&gt;</source>
        <translation>Fingerprint (SHA1): %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (MD5): %1&lt;br/&gt;</source>
        <translation>Fingerprint (MD5): %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA256): %1&lt;br/&gt;</source>
        <translation>Fingerprint (SHA256): %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de vigencia: %1&lt;br/&gt;</source>
        <translation>Valid from: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de caducidad: %1&lt;br/&gt;</source>
        <translation>Valid until: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Emisor: %1&lt;br/&gt;</source>
        <translation>Issuer: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Sujeto: %1&lt;br/&gt;</source>
        <translation>Subject: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Version: %1&lt;br/&gt;</source>
        <translation>Version: %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Encriptación: %1&lt;br/&gt;Protocolo: %2&lt;br/&gt;Bits soportados: %3&lt;br/&gt;Bits usados: %4&lt;br/&gt;</source>
        <translation>Cipher: %1&lt;br/&gt;Protocol: %2&lt;br/&gt;Supported bits: %3&lt;br/&gt;Used bits: %4&lt;br/&gt;</translation>
    </message>
    <message>
        <source>La cadena de certificados del host con la huella digital SHA1 %1 puede no ser de plena confianza:</source>
        <translation>The certificate chain of the host with the SHA1 fingerprint %1 may not be fully trustworthy:</translation>
    </message>
    <message>
        <source>Parámetros TLS/SSL:&lt;br/&gt;</source>
        <translation>TLS/SSL parameters:&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Certificado TLS/SSL:&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</source>
        <translation>TLS/SSL certificate:&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</translation>
    </message>
    <message>
        <source>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. Todos los derechos reservados. Korlan es una marca de su titular.&lt;/font&gt;</source>
        <translation>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. All rights reserved. Korlan is a trade mark of its owner.&lt;/font&gt;</translation>
    </message>
</context>
<context>
    <name>VCDlgCamposTree</name>
    <message>
        <source>Invertir orden</source>
        <translation>Reverse order</translation>
    </message>
</context>
<context>
    <name>VCDlgColor</name>
    <message>
        <source>Elección de color</source>
        <translation>Choose color</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>System palette (active colors)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>System palette (inactive colors)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>System palette (disabled colors)</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
    <message>
        <source>RGB</source>
        <translation>RGB</translation>
    </message>
    <message>
        <source>Paletas</source>
        <translation>Palettes</translation>
    </message>
    <message>
        <source>Rojo:</source>
        <translation>Red:</translation>
    </message>
    <message>
        <source>Verde:</source>
        <translation>Green:</translation>
    </message>
    <message>
        <source>Azul:</source>
        <translation>Blue:</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Otros...</source>
        <translation>Others...</translation>
    </message>
    <message>
        <source>Típicos</source>
        <translation>Typical</translation>
    </message>
    <message>
        <source>Personalizados</source>
        <translation>Custom</translation>
    </message>
    <message>
        <source>Añadir color</source>
        <translation>Add color</translation>
    </message>
    <message>
        <source>Eliminar color</source>
        <translation>Remove color</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>Palette:</translation>
    </message>
    <message>
        <source>Colores:</source>
        <translation>Colors:</translation>
    </message>
</context>
<context>
    <name>VCDlgColorPopup</name>
    <message>
        <source>Personalizados:</source>
        <translation>Custom:</translation>
    </message>
    <message>
        <source>Típicos:</source>
        <translation>Typical:</translation>
    </message>
    <message>
        <source>Otros</source>
        <translation>Others</translation>
    </message>
</context>
<context>
    <name>VCDlgConfigSerialPort</name>
    <message>
        <source>Baudios:</source>
        <translation>Baud rate:</translation>
    </message>
    <message>
        <source>DataBits:</source>
        <translation>Data bits:</translation>
    </message>
    <message>
        <source>Paridad:</source>
        <translation>Parity:</translation>
    </message>
    <message>
        <source>StopBits:</source>
        <translation>Stop bits:</translation>
    </message>
    <message>
        <source>FlowControl:</source>
        <translation>Flow control:</translation>
    </message>
    <message>
        <source>Configuración de: %1</source>
        <translation>Settings of: %1</translation>
    </message>
    <message>
        <source>Puerto:</source>
        <translation>Port:</translation>
    </message>
    <message>
        <source>Timeout(segs):</source>
        <translation>Time-out (s):</translation>
    </message>
    <message>
        <source>Test...</source>
        <translation>Test...</translation>
    </message>
</context>
<context>
    <name>VCDlgCreditos</name>
    <message>
        <source>Créditos de %1</source>
        <translation>Credits of %1</translation>
    </message>
</context>
<context>
    <name>VCDlgElegirFila</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCDlgGaleriaObjetos</name>
    <message>
        <source>Galería de objetos</source>
        <translation>Object gallery</translation>
    </message>
</context>
<context>
    <name>VCDlgPropertyImage</name>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>Resolución: %1 x %2
Número de colores: %3</source>
        <translation>Resolution: %1 x %2
Number of colors: %3</translation>
    </message>
</context>
<context>
    <name>VCDlgProyectoCarpetaPropiedades</name>
    <message>
        <source>Propiedades de carpeta</source>
        <translation>Folder properties</translation>
    </message>
    <message>
        <source>&amp;Quitar color</source>
        <translation>&amp;Clear color</translation>
    </message>
    <message>
        <source>Nombre de la carpeta</source>
        <translation>Folder name</translation>
    </message>
    <message>
        <source>Selección de color del texto</source>
        <translation>Text color</translation>
    </message>
    <message>
        <source>Icono de la carpeta</source>
        <translation>Folder icon</translation>
    </message>
</context>
<context>
    <name>VCDlgServerConnect</name>
    <message>
        <source>Conexión a servidor</source>
        <translation>Connection to server</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>Server:</translation>
    </message>
    <message>
        <source>Usuario:</source>
        <translation>User:</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>Password:</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>Connect</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>Connecting...</translation>
    </message>
    <message>
        <source>Conectado</source>
        <translation>Connected</translation>
    </message>
    <message>
        <source>Error: %1</source>
        <translation>Error: %1</translation>
    </message>
    <message>
        <source>. &lt;a href=&quot;%1&quot;&gt;Encontrados errores TLS/SSL&lt;/a&gt;</source>
        <translation>. &lt;a href=&quot;%1&quot;&gt;TLS/SSL errors found&lt;/a&gt;</translation>
    </message>
    <message>
        <source>. No responde en esa dirección</source>
        <translation>. No answer at that address</translation>
    </message>
    <message>
        <source>Encontrados errores TLS/SSL en la conexión con %1:&lt;ul&gt;</source>
        <translation>TLS/SSL errors were found in the connection to %1:&lt;ul&gt;</translation>
    </message>
    <message>
        <source>Huella SHA-256 del certificado: %1</source>
        <translation>SHA-256 fingerprint of the certificate: %1</translation>
    </message>
    <message>
        <source>&lt;/ul&gt;¿Desea añadir una excepción de seguridad para el servidor %1?</source>
        <translation>&lt;/ul&gt;Do you want to add a security exception for the server %1?</translation>
    </message>
    <message>
        <source>Errores TLS/SSL</source>
        <translation>TLS/SSL errors</translation>
    </message>
    <message>
        <source>. Encontrados errores TLS/SSL</source>
        <translation>. TLS/SSL errors found</translation>
    </message>
    <message>
        <source>La página de entrada %1 no es un fichero ni viene por https</source>
        <translation>The login page %1 is neither a file nor comes by https</translation>
    </message>
</context>
<context>
    <name>VCDlgTestSerialPort</name>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Recibido</source>
        <translation>Received</translation>
    </message>
    <message>
        <source>Codecs:</source>
        <translation>Encoding:</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Dispositivo: %1</source>
        <translation>Device: %1</translation>
    </message>
    <message>
        <source>No se ha podido abrir el dispositivo serie: %1</source>
        <translation>The serial device could not be opened: %1</translation>
    </message>
    <message>
        <source>Puerto abierto: %1</source>
        <translation>Port open: %1</translation>
    </message>
</context>
<context>
    <name>VCDosDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Directorio</source>
        <translation>Folder</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Fecha modificación</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCDosDirSelectDlg</name>
    <message>
        <source>Carpetas del servidor</source>
        <translation>Server folders</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>Create folder</translation>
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
        <source>Nuevo directorio</source>
        <translation>New folder</translation>
    </message>
    <message>
        <source>Escriba el nombre del directorio que desea crear en &apos;%1&apos;</source>
        <translation>Type the name of the folder to create in &apos;%1&apos;</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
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
        <translation>Download canceled: %1</translation>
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
        <translation>Download canceled</translation>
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
    <name>VCEditBrowserFormulaIdentificadorList</name>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaList</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditBrowserRefFont</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Personalizada...</source>
        <translation>Custom...</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Regular</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Negrita cursiva</source>
        <translation>Bold italic</translation>
    </message>
    <message>
        <source>Tachado</source>
        <translation>Strikeout</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Tamaño normal</source>
        <translation>Normal size</translation>
    </message>
    <message>
        <source>Ctrl+0</source>
        <translation>Ctrl+0</translation>
    </message>
    <message>
        <source>Aumentar tamaño</source>
        <translation>Larger</translation>
    </message>
    <message>
        <source>Reducir tamaño</source>
        <translation>Smaller</translation>
    </message>
</context>
<context>
    <name>VCEditFormulaIdentificadorList</name>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>VCEditIdiomasModel</name>
    <message>
        <source>Idioma</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1, %2</translation>
    </message>
</context>
<context>
    <name>VCEditScript</name>
    <message>
        <source>Página</source>
        <translation>Page</translation>
    </message>
    <message>
        <source>Código fuente</source>
        <translation>Source code</translation>
    </message>
    <message>
        <source>Lín %1</source>
        <translation>Ln %1</translation>
    </message>
    <message>
        <source>Col %1</source>
        <translation>Col %1</translation>
    </message>
    <message>
        <source>Script correcto</source>
        <translation>The script is correct</translation>
    </message>
    <message>
        <source>El script está incompleto</source>
        <translation>The script is incomplete</translation>
    </message>
    <message>
        <source>Error en script</source>
        <translation>Script error</translation>
    </message>
    <message>
        <source>No se esperaba `%1&apos;</source>
        <translation>`%1&apos; was not expected</translation>
    </message>
    <message>
        <source>Tamaño zoom de la ayuda</source>
        <translation>Zoom of the help</translation>
    </message>
    <message>
        <source>No se ha indicado el sitio de la documentación de scripts. Su dirección es la clave %1 del fichero %2.</source>
        <translation>The site of the scripts&apos; documentation has not been set. Its address is the key %1 of the file %2.</translation>
    </message>
    <message>
        <source>Asistente: Tablas</source>
        <translation>Wizard: Tables</translation>
    </message>
    <message>
        <source>Asistente: IdentificadorRef de objeto</source>
        <translation>Wizard: object reference identifier</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>Print to a PDF file</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>Show help</translation>
    </message>
    <message>
        <source>Ctrl+F1</source>
        <translation>Ctrl+F1</translation>
    </message>
    <message>
        <source>Verificar sintaxis JavaScript</source>
        <translation>Check JavaScript syntax</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>Toggle breakpoint</translation>
    </message>
    <message>
        <source>Asistente: #include otro JavaScript</source>
        <translation>Wizard: #include another JavaScript</translation>
    </message>
    <message>
        <source>Abrir script #include</source>
        <translation>Open #include script</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Paste</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Redo</translation>
    </message>
    <message>
        <source>Reduce %1</source>
        <translation>Zoom out %1</translation>
    </message>
    <message>
        <source>Amplia %1</source>
        <translation>Zoom in %1</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Reducir</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Numerar lineas</source>
        <translation>Number lines</translation>
    </message>
    <message>
        <source>Espacios visibles</source>
        <translation>Visible spaces</translation>
    </message>
    <message>
        <source>Auto indentación</source>
        <translation>Automatic indentation</translation>
    </message>
    <message>
        <source>Estilo de carpeta</source>
        <translation>Folding style</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>None</translation>
    </message>
    <message>
        <source>Plano</source>
        <translation>Flat</translation>
    </message>
    <message>
        <source>Círculo</source>
        <translation>Circle</translation>
    </message>
    <message>
        <source>Caja</source>
        <translation>Box</translation>
    </message>
    <message>
        <source>Círculo y árbol</source>
        <translation>Circle and tree</translation>
    </message>
    <message>
        <source>Caja y árbol</source>
        <translation>Box and tree</translation>
    </message>
    <message>
        <source>Fin de línea</source>
        <translation>End of line</translation>
    </message>
    <message>
        <source>Windows (CR+LF)</source>
        <translation>Windows (CR+LF)</translation>
    </message>
    <message>
        <source>Linux (LF)</source>
        <translation>Linux (LF)</translation>
    </message>
    <message>
        <source>Mac (CR)</source>
        <translation>Mac (CR)</translation>
    </message>
    <message>
        <source>Hacer zoom actual por defecto</source>
        <translation>Make the current zoom the default</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>Settings</translation>
    </message>
    <message>
        <source>Impresión de documento</source>
        <translation>Print document</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el documento</source>
        <translation>The document could not be printed</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>PDF Document</translation>
    </message>
    <message>
        <source>No se ha podido escribir el fichero %1: %2</source>
        <translation>The file %1 could not be written: %2</translation>
    </message>
</context>
<context>
    <name>VCEditorCodigo</name>
    <message>
        <source>No se ha podido cargar el fichero de api: %1</source>
        <translation>The API file could not be loaded: %1</translation>
    </message>
</context>
<context>
    <name>VCEditorFormulasDlg</name>
    <message>
        <source>Se perderán los cambios de la fórmula.</source>
        <translation>The changes to the formula will be lost.</translation>
    </message>
    <message>
        <source>Editor de fórmulas</source>
        <translation>Formula editor</translation>
    </message>
    <message>
        <source>Importar otro JavaScript</source>
        <translation>Import another JavaScript</translation>
    </message>
    <message>
        <source>&amp;Verificar</source>
        <translation>&amp;Check</translation>
    </message>
    <message>
        <source>F9</source>
        <translation>F9</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>Mueve al portapapeles el elemento seleccionado</source>
        <translation>Moves the selection to the clipboard</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>Copia al portapapeles el elemento seleccionado</source>
        <translation>Copies the selection to the clipboard</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>Inserta el contenido del portapapeles</source>
        <translation>Inserts the contents of the clipboard</translation>
    </message>
    <message>
        <source>&amp;Deshacer cambios</source>
        <translation>&amp;Undo changes</translation>
    </message>
    <message>
        <source>Deshacer escritura</source>
        <translation>Undo typing</translation>
    </message>
    <message>
        <source>&amp;Rehacer cambios</source>
        <translation>&amp;Redo changes</translation>
    </message>
    <message>
        <source>Rehacer escritura</source>
        <translation>Redo typing</translation>
    </message>
    <message>
        <source>No se encontraron errores</source>
        <translation>No errors found</translation>
    </message>
    <message>
        <source>Resultado = %1</source>
        <translation>Result = %1</translation>
    </message>
    <message>
        <source>Errores encontrados en fórmula</source>
        <translation>Errors found in the formula</translation>
    </message>
    <message>
        <source>Continuar editando</source>
        <translation>Keep editing</translation>
    </message>
    <message>
        <source>Operadores</source>
        <translation>Operators</translation>
    </message>
    <message>
        <source>Funciones estándar</source>
        <translation>Standard functions</translation>
    </message>
    <message>
        <source>Funciones de dll</source>
        <translation>Library functions</translation>
    </message>
    <message>
        <source>Funciones de proceso</source>
        <translation>Project functions</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>Fields</translation>
    </message>
    <message>
        <source>Constantes</source>
        <translation>Constants</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>Global variables</translation>
    </message>
    <message>
        <source>Variables locales</source>
        <translation>Local variables</translation>
    </message>
    <message>
        <source>Variables sistema</source>
        <translation>System variables</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Addition</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>Subtraction</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>Multiplication</translation>
    </message>
    <message>
        <source>División</source>
        <translation>Division</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>Remainder or modulo</translation>
    </message>
    <message>
        <source>Incremento</source>
        <translation>Increment</translation>
    </message>
    <message>
        <source>Decremento</source>
        <translation>Decrement</translation>
    </message>
    <message>
        <source>Asignación</source>
        <translation>Assignment</translation>
    </message>
    <message>
        <source>Asignación y suma</source>
        <translation>Add and assign</translation>
    </message>
    <message>
        <source>Asignación y resta</source>
        <translation>Subtract and assign</translation>
    </message>
    <message>
        <source>Asignación y multiplicación</source>
        <translation>Multiply and assign</translation>
    </message>
    <message>
        <source>Asignación y división</source>
        <translation>Divide and assign</translation>
    </message>
    <message>
        <source>Asignación y módulo</source>
        <translation>Remainder and assign</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>Equal to</translation>
    </message>
    <message>
        <source>No es igual a</source>
        <translation>Not equal to</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>Greater than</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>Less than</translation>
    </message>
    <message>
        <source>Mayor o igual que</source>
        <translation>Greater than or equal to</translation>
    </message>
    <message>
        <source>Menor o igual que</source>
        <translation>Less than or equal to</translation>
    </message>
    <message>
        <source>Y lógico</source>
        <translation>Logical AND</translation>
    </message>
    <message>
        <source>O lógico</source>
        <translation>Logical OR</translation>
    </message>
    <message>
        <source>NO lógico</source>
        <translation>Logical NOT</translation>
    </message>
    <message>
        <source>El script no termina: se ha interrumpido a los %1 segundos</source>
        <translation>The script does not end: it was stopped after %1 seconds</translation>
    </message>
</context>
<context>
    <name>VCEsquemaScene</name>
    <message>
        <source>%1 de un %2</source>
        <translation>%1 of a %2</translation>
    </message>
    <message>
        <source>Enlace cancelado</source>
        <translation>Link canceled</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un nodo tabla</source>
        <translation>Drop it on a table node</translation>
    </message>
    <message>
        <source>¿Confirma el auto-enlace de %1?</source>
        <translation>Link %1 to itself?</translation>
    </message>
    <message>
        <source>Enlace entre tablas</source>
        <translation>Link between tables</translation>
    </message>
    <message>
        <source>El proyecto de la tabla %1 no está bloqueado</source>
        <translation>The project of the table %1 is not locked</translation>
    </message>
    <message>
        <source>%1 no es una tabla maestra</source>
        <translation>%1 is not a master table</translation>
    </message>
    <message>
        <source>El proyecto de %1 no hereda el de %2</source>
        <translation>The project of %1 does not inherit that of %2</translation>
    </message>
</context>
<context>
    <name>VCEstibadorModel</name>
    <message>
        <source>Proyecto</source>
        <translation>Project</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>Version</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>Solution</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
</context>
<context>
    <name>VCFormulaIdentificadorListDlg</name>
    <message>
        <source>Identificador</source>
        <translation>Identifier</translation>
    </message>
</context>
<context>
    <name>VCFormulario</name>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>Error. The form contains itself</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
</context>
<context>
    <name>VCFoundInFilesModel</name>
    <message>
        <source>Fichero</source>
        <translation>File</translation>
    </message>
    <message>
        <source>Línea</source>
        <translation>Line</translation>
    </message>
</context>
<context>
    <name>VCFuncionesDllModel</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
</context>
<context>
    <name>VCFuncionesModel</name>
    <message>
        <source>Función</source>
        <translation>Function</translation>
    </message>
    <message>
        <source>Descripción-</source>
        <translation>Description</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetos</name>
    <message>
        <source>Modo arbolado</source>
        <translation>Tree mode</translation>
    </message>
    <message>
        <source>Muestra los objetos en un árbol agrupados por funcionalidad</source>
        <translation>Shows the objects in a tree, grouped by what they are for</translation>
    </message>
    <message>
        <source>Modo lista</source>
        <translation>List mode</translation>
    </message>
    <message>
        <source>Muestra todos los objetos en una lista</source>
        <translation>Shows all objects in a list</translation>
    </message>
    <message>
        <source>Modo iconos</source>
        <translation>Icon mode</translation>
    </message>
    <message>
        <source>Muestra los objetos en una cuadrícula</source>
        <translation>Shows the objects in a grid</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>Show help</translation>
    </message>
    <message>
        <source>Crear objeto</source>
        <translation>Create object</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Documentación pendiente</source>
        <translation>Not documented yet</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetosModel</name>
    <message>
        <source>Datos</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>Main</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>Interface</translation>
    </message>
    <message>
        <source>Vistas de datos</source>
        <translation>Data views</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Ejecución</source>
        <translation>Execution</translation>
    </message>
    <message>
        <source>Otros objetos</source>
        <translation>Other objects</translation>
    </message>
    <message>
        <source>Galería de objetos</source>
        <translation>Object gallery</translation>
    </message>
</context>
<context>
    <name>VCImageEditor</name>
    <message>
        <source>Herramientas</source>
        <translation>Tools</translation>
    </message>
    <message>
        <source>Lapiz</source>
        <translation>Pencil</translation>
    </message>
    <message>
        <source>Pincel</source>
        <translation>Brush</translation>
    </message>
    <message>
        <source>Rellenar con color</source>
        <translation>Fill with color</translation>
    </message>
    <message>
        <source>Goma</source>
        <translation>Eraser</translation>
    </message>
    <message>
        <source>Seleccionar color</source>
        <translation>Pick color</translation>
    </message>
    <message>
        <source>Rectangulo</source>
        <translation>Rectangle</translation>
    </message>
    <message>
        <source>Lupa</source>
        <translation>Magnifier</translation>
    </message>
    <message>
        <source>Color izquierdo</source>
        <translation>Left color</translation>
    </message>
    <message>
        <source>Color derecho</source>
        <translation>Right color</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
    <message>
        <source>Importar imagen</source>
        <translation>Import image</translation>
    </message>
    <message>
        <source>Exportar imagen</source>
        <translation>Export image</translation>
    </message>
    <message>
        <source>Espejo horizontal</source>
        <translation>Mirror horizontally</translation>
    </message>
    <message>
        <source>Espejo vertical</source>
        <translation>Mirror vertically</translation>
    </message>
    <message>
        <source>Girar 90 izquierda</source>
        <translation>Rotate 90 left</translation>
    </message>
    <message>
        <source>Girar 90 &amp;derecha</source>
        <translation>Rotate 90 &amp;right</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
    <message>
        <source>Ampliar zoom</source>
        <translation>Zoom in</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>Actual size</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>Zoom out</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>Mueve al portapapeles la selección</source>
        <translation>Moves the selection to the clipboard</translation>
    </message>
    <message>
        <source>Copia al portapapeles la selección</source>
        <translation>Copies the selection to the clipboard</translation>
    </message>
    <message>
        <source>Pega el contenido del portapapeles</source>
        <translation>Pastes the contents of the clipboard</translation>
    </message>
    <message>
        <source>No se ha podido importar la imagen</source>
        <translation>The image could not be imported</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>Images</translation>
    </message>
    <message>
        <source>No se ha podido exportar la imagen</source>
        <translation>The image could not be exported</translation>
    </message>
    <message>
        <source>Color transparente</source>
        <translation>Transparent color</translation>
    </message>
</context>
<context>
    <name>VCImageEditorCanvas</name>
    <message>
        <source>Atención</source>
        <translation>Attention</translation>
    </message>
    <message>
        <source>&amp;Aceptar</source>
        <translation>&amp;OK</translation>
    </message>
    <message>
        <source>El color especificado no pertenece a la paleta de colores de esta imagen</source>
        <translation>That color is not in the palette of this image</translation>
    </message>
    <message>
        <source>No se ha podido crear una imagen de ese tamaño</source>
        <translation>An image of that size could not be created</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDeshacer</name>
    <message>
        <source>Deshacer</source>
        <translation>Undo</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>Redo</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDlg</name>
    <message>
        <source>Editor de imágenes</source>
        <translation>Image editor</translation>
    </message>
    <message>
        <source>Se perderá lo que ha dibujado.</source>
        <translation>What you have drawn will be lost.</translation>
    </message>
</context>
<context>
    <name>VCInspectorDibujosModel</name>
    <message>
        <source>Tamaño: %1x%2</source>
        <translation>Size: %1x%2</translation>
    </message>
    <message>
        <source>
Formato: %1</source>
        <translation>
Format: %1</translation>
    </message>
</context>
<context>
    <name>VCInspectorErroresModel</name>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>No se han encontrado errores</source>
        <translation>No errors were found</translation>
    </message>
    <message>
        <source>Refrescar para buscar errores</source>
        <translation>Refresh to look for errors</translation>
    </message>
</context>
<context>
    <name>VCInstalacionFinPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;The installation wizard of %1 has finished&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 has been installed on your Korlan Haldur.&lt;br&gt;&lt;br&gt;Press Finish to close the wizard.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInicioPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Bienvenido al asistente de instalación de %1&lt;/h1&gt; 				&lt;p style=&apos;margin:10px&apos;&gt;Este asistente instalará %1 en su servidor Korlan Haldur.&lt;br&gt;&lt;br&gt; 				Presione siguiente para continuar.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;Welcome to the installation wizard of %1&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;This wizard will install %1 on your Korlan Haldur server.&lt;br&gt;&lt;br&gt;Press Next to continue.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInstanciasPage</name>
    <message>
        <source>Elegir lugar de instalación</source>
        <translation>Choose where to install</translation>
    </message>
    <message>
        <source>Elija el directorio para instalar %1</source>
        <translation>Choose the folder to install %1 in</translation>
    </message>
    <message>
        <source>%1 no necesita ningún directorio de datos: ya se puede instalar.</source>
        <translation>%1 needs no data folder: it can be installed now.</translation>
    </message>
    <message>
        <source>Seleccione el directorio de datos para %1.</source>
        <translation>Select the data folder for %1.</translation>
    </message>
    <message>
        <source>&amp;Instalar</source>
        <translation>&amp;Install</translation>
    </message>
</context>
<context>
    <name>VCInstalacionPermisosFinPage</name>
    <message>
        <source>Grupos de usuarios:</source>
        <translation>Groups of users:</translation>
    </message>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;			  Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicacion.&lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;The installation wizard of %1 has finished&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 has been installed on your Korlan Haldur.&lt;br&gt;&lt;br&gt;Tick the groups of users who may run the application.&lt;br&gt;&lt;br&gt;Press Finish to close the wizard.&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionRunPage</name>
    <message>
        <source>Instalando</source>
        <translation>Installing</translation>
    </message>
    <message>
        <source>Por favor espere mientras %1 se instala</source>
        <translation>Please wait while %1 is installed</translation>
    </message>
    <message>
        <source>La instalación no se ha completado</source>
        <translation>The installation was not completed</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>VCInstalacionWizard</name>
    <message>
        <source>Instalación de %1</source>
        <translation>Installation of %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>Step %1</translation>
    </message>
</context>
<context>
    <name>VCInstanciasSelectModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosDlg</name>
    <message>
        <source>Objetos</source>
        <translation>Objects</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosModel</name>
    <message>
        <source>Visor</source>
        <translation>Viewer</translation>
    </message>
</context>
<context>
    <name>VCListado</name>
    <message>
        <source>No se ha podido imprimir el documento</source>
        <translation>The document could not be printed</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>PDF Document</translation>
    </message>
    <message>
        <source>No se ha podido escribir el fichero %1: %2</source>
        <translation>The file %1 could not be written: %2</translation>
    </message>
</context>
<context>
    <name>VCMailDlg</name>
    <message>
        <source>Mensajes y alertas</source>
        <translation>Messages and alerts</translation>
    </message>
    <message>
        <source>No hay ningún usuario &quot;%1&quot;</source>
        <translation>There is no user &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Nuevo mensaje</source>
        <translation>New message</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Reply</translation>
    </message>
    <message>
        <source>Salir de mensajes</source>
        <translation>Close messages</translation>
    </message>
    <message>
        <source>Recibidos</source>
        <translation>Received</translation>
    </message>
    <message>
        <source>Leídos</source>
        <translation>Read</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Enviados</source>
        <translation>Sent</translation>
    </message>
</context>
<context>
    <name>VCMailEditDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Mensaje / Alerta</source>
        <translation>Message / Alert</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>Attention</translation>
    </message>
    <message>
        <source>Alerta</source>
        <translation>Alert</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Remitente:</source>
        <translation>From:</translation>
    </message>
    <message>
        <source>Destinatario:</source>
        <translation>To:</translation>
    </message>
    <message>
        <source>Asunto:</source>
        <translation>Subject:</translation>
    </message>
    <message>
        <source>Mensaje:</source>
        <translation>Message:</translation>
    </message>
</context>
<context>
    <name>VCMailModel</name>
    <message>
        <source>Remitente</source>
        <translation>From</translation>
    </message>
    <message>
        <source>Destinatario</source>
        <translation>To</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>Subject</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Message</translation>
    </message>
    <message>
        <source>Fecha/Hora</source>
        <translation>Date/Time</translation>
    </message>
</context>
<context>
    <name>VCMainWindowDezAzodaz</name>
    <message>
        <source>&amp;Ventana</source>
        <translation>&amp;Window</translation>
    </message>
    <message>
        <source>&amp;TAB</source>
        <translation>&amp;Tabs</translation>
    </message>
    <message>
        <source>&amp;MDI</source>
        <translation>&amp;MDI</translation>
    </message>
    <message>
        <source>&amp;SDI</source>
        <translation>&amp;SDI</translation>
    </message>
    <message>
        <source>&amp;Cascada</source>
        <translation>&amp;Cascade</translation>
    </message>
    <message>
        <source>&amp;Mosaico</source>
        <translation>T&amp;ile</translation>
    </message>
    <message>
        <source>&amp;Siguiente</source>
        <translation>&amp;Next</translation>
    </message>
    <message>
        <source>&amp;Anterior</source>
        <translation>&amp;Previous</translation>
    </message>
    <message>
        <source>&amp;Cerrar</source>
        <translation>Cl&amp;ose</translation>
    </message>
    <message>
        <source>&amp;Cerrar todas</source>
        <translation>Close &amp;all</translation>
    </message>
    <message>
        <source>&amp;%1 %2</source>
        <translation>&amp;%1 %2</translation>
    </message>
    <message>
        <source>%1 %2</source>
        <translation>%1 %2</translation>
    </message>
</context>
<context>
    <name>VCMainWindowMap</name>
    <message>
        <source>Abrir nueva ventana</source>
        <translation>Open a new window</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1, %2</translation>
    </message>
    <message>
        <source>Idiomas</source>
        <translation>Languages</translation>
    </message>
    <message>
        <source>Sistema (%1)%2</source>
        <translation>System (%1)%2</translation>
    </message>
    <message>
        <source> Unavailable</source>
        <translation> Unavailable</translation>
    </message>
    <message>
        <source>Debe reiniciar la aplicación para que el cambio surta efecto</source>
        <translation>Restart the application for the change to take effect</translation>
    </message>
    <message>
        <source>Mensajes y alertas</source>
        <translation>Messages and alerts</translation>
    </message>
    <message>
        <source>Púlseme para ver los mensajes recibidos</source>
        <translation>Press here to see the messages received</translation>
    </message>
    <message>
        <source>Alerta recibida</source>
        <translation>Alert received</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaEditView</name>
    <message>
        <source>Búsquedas</source>
        <translation>Searches</translation>
    </message>
    <message>
        <source>Nuevo componente de búsqueda</source>
        <translation>New search component</translation>
    </message>
    <message>
        <source>Borrar componente de búsqueda</source>
        <translation>Delete search component</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaModel</name>
    <message>
        <source>Indice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Mezcla</source>
        <translation>Combination</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
</context>
<context>
    <name>VCMapCajaHerenciaModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>VCMapChartEditView</name>
    <message>
        <source>Nueva serie</source>
        <translation>New series</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>Chart</translation>
    </message>
</context>
<context>
    <name>VCMapColumnasEditView</name>
    <message>
        <source>Rejillas</source>
        <translation>Grids</translation>
    </message>
    <message>
        <source>Mostrar las propiedades de la rejilla</source>
        <translation>Show the grid&apos;s properties</translation>
    </message>
    <message>
        <source>Añadir columna</source>
        <translation>Add column</translation>
    </message>
    <message>
        <source>Insertar columna</source>
        <translation>Insert column</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Borrar columna</source>
        <translation>Delete column</translation>
    </message>
    <message>
        <source>Mover a la izquierda</source>
        <translation>Move left</translation>
    </message>
    <message>
        <source>Alt+Left</source>
        <translation>Alt+Left</translation>
    </message>
    <message>
        <source>Mover a la derecha</source>
        <translation>Move right</translation>
    </message>
    <message>
        <source>Alt+Right</source>
        <translation>Alt+Right</translation>
    </message>
</context>
<context>
    <name>VCMapDelegate</name>
    <message>
        <source>Falso</source>
        <translation>False</translation>
    </message>
    <message>
        <source>Verdadero</source>
        <translation>True</translation>
    </message>
    <message>
        <source>Resolución por fórmulas</source>
        <translation>Resolution by formulas</translation>
    </message>
</context>
<context>
    <name>VCMapDisenoEditView</name>
    <message>
        <source>Maquetar</source>
        <translation>Arrange</translation>
    </message>
    <message>
        <source>Nuevo control</source>
        <translation>New control</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>Select</translation>
    </message>
    <message>
        <source>Alinea izquierda</source>
        <translation>Align left</translation>
    </message>
    <message>
        <source>Alinea derecha</source>
        <translation>Align right</translation>
    </message>
    <message>
        <source>Alinea arriba</source>
        <translation>Align top</translation>
    </message>
    <message>
        <source>Alinea abajo</source>
        <translation>Align bottom</translation>
    </message>
    <message>
        <source>Reparto horizontal</source>
        <translation>Distribute horizontally</translation>
    </message>
    <message>
        <source>Reparto vertical</source>
        <translation>Distribute vertically</translation>
    </message>
    <message>
        <source>Adjuntar horizontal</source>
        <translation>Attach horizontally</translation>
    </message>
    <message>
        <source>Adjuntar vertical</source>
        <translation>Attach vertically</translation>
    </message>
    <message>
        <source>Centrar horizontal</source>
        <translation>Center horizontally</translation>
    </message>
    <message>
        <source>Centrar vertical</source>
        <translation>Center vertically</translation>
    </message>
    <message>
        <source>Mismo ancho</source>
        <translation>Same width</translation>
    </message>
    <message>
        <source>Mismo alto</source>
        <translation>Same height</translation>
    </message>
    <message>
        <source>Mismo tamaño</source>
        <translation>Same size</translation>
    </message>
    <message>
        <source>Cuadrícula</source>
        <translation>Grid</translation>
    </message>
    <message>
        <source>Mostrar dimensiones controles</source>
        <translation>Show bounds of controls</translation>
    </message>
</context>
<context>
    <name>VCMapEsquemaEditView</name>
    <message>
        <source>Mover</source>
        <translation>Move</translation>
    </message>
    <message>
        <source>Edición de tablas</source>
        <translation>Editing tables</translation>
    </message>
    <message>
        <source>Crear tabla</source>
        <translation>Create table</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Mano</source>
        <translation>Hand</translation>
    </message>
    <message>
        <source>Crear enlace plural</source>
        <translation>Create detail link</translation>
    </message>
    <message>
        <source>Crear enlace singular</source>
        <translation>Create single-record link</translation>
    </message>
    <message>
        <source>Puntero ratón: %1</source>
        <translation>Mouse pointer: %1</translation>
    </message>
    <message>
        <source>Esquemas</source>
        <translation>Diagrams</translation>
    </message>
    <message>
        <source>Eliminar item</source>
        <translation>Delete item</translation>
    </message>
    <message>
        <source>Levantar al frente</source>
        <translation>Bring to front</translation>
    </message>
    <message>
        <source>Home</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Hundir al fondo</source>
        <translation>Send to back</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Itálica</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Color fuente</source>
        <translation>Font color</translation>
    </message>
    <message>
        <source>Color fondo</source>
        <translation>Background color</translation>
    </message>
    <message>
        <source>Aplicar efectos al imprimir</source>
        <translation>Apply effects when printing</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Modificar fuente</source>
        <translation>Change font</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>The diagram could not be printed</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>%1 could not be written: %2</translation>
    </message>
    <message>
        <source>Ficheros PDF (*.pdf)</source>
        <translation>PDF files (*.pdf)</translation>
    </message>
    <message>
        <source>Añadir nodo tabla</source>
        <translation>Add table node</translation>
    </message>
    <message>
        <source>Añadir dibujo</source>
        <translation>Add picture</translation>
    </message>
    <message>
        <source>Añadir imagen svg</source>
        <translation>Add SVG image</translation>
    </message>
    <message>
        <source>Añadir proceso</source>
        <translation>Add process</translation>
    </message>
    <message>
        <source>Añadir texto</source>
        <translation>Add text</translation>
    </message>
</context>
<context>
    <name>VCMapFormularioEditView</name>
    <message>
        <source>Aplicar layouts</source>
        <translation>Apply layouts</translation>
    </message>
    <message>
        <source>Ctrl+Return</source>
        <translation>Ctrl+Return</translation>
    </message>
    <message>
        <source>Previsualizar</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source> (%1)</source>
        <translation> (%1)</translation>
    </message>
    <message>
        <source>&amp;Visualización</source>
        <translation>D&amp;isplay</translation>
    </message>
    <message>
        <source>&amp;Edición</source>
        <translation>E&amp;diting</translation>
    </message>
    <message>
        <source>E&amp;ntrada</source>
        <translation>I&amp;nput</translation>
    </message>
    <message>
        <source>&amp;Contenedores</source>
        <translation>&amp;Containers</translation>
    </message>
    <message>
        <source>&amp;Layouts</source>
        <translation>&amp;Layouts</translation>
    </message>
    <message>
        <source>Widgets &amp;JavaScript</source>
        <translation>&amp;JavaScript widgets</translation>
    </message>
    <message>
        <source>Controles SVG</source>
        <translation>SVG controls</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionEditor</name>
    <message>
        <source>Este comando no puede usarse aquí.</source>
        <translation>This command cannot be used here.</translation>
    </message>
    <message>
        <source>Ayuda (%1)</source>
        <translation>Help (%1)</translation>
    </message>
    <message>
        <source>Parámetros</source>
        <translation>Parameters</translation>
    </message>
    <message>
        <source>%1 (opcional)</source>
        <translation>%1 (optional)</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesEditView</name>
    <message>
        <source>Instrucciones</source>
        <translation>Instructions</translation>
    </message>
    <message>
        <source>Instrucción</source>
        <translation>Instruction</translation>
    </message>
    <message>
        <source>Ayuda</source>
        <translation>Help</translation>
    </message>
    <message>
        <source>Añadir línea</source>
        <translation>Add line</translation>
    </message>
    <message>
        <source>Añadir línea (%1, %2, %3)</source>
        <translation>Add line (%1, %2, %3)</translation>
    </message>
    <message>
        <source>Insertar línea</source>
        <translation>Insert line</translation>
    </message>
    <message>
        <source>Insertar línea (%1 ó %2)</source>
        <translation>Insert line (%1 or %2)</translation>
    </message>
    <message>
        <source>Borrar línea</source>
        <translation>Delete line</translation>
    </message>
    <message>
        <source>Activar/Desactivar línea</source>
        <translation>Switch line on/off</translation>
    </message>
    <message>
        <source>Expandir todo el árbol</source>
        <translation>Expand all</translation>
    </message>
    <message>
        <source>Contraer todo el árbol</source>
        <translation>Collapse all</translation>
    </message>
    <message>
        <source>Expandir rama</source>
        <translation>Expand branch</translation>
    </message>
    <message>
        <source>Contraer rama</source>
        <translation>Collapse branch</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>Select all</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>Print to a PDF file</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>Toggle breakpoint</translation>
    </message>
    <message>
        <source>Eliminar todos los puntos de interrupción</source>
        <translation>Remove all breakpoints</translation>
    </message>
    <message>
        <source>%1 de %2</source>
        <translation>%1 of %2</translation>
    </message>
    <message>
        <source>Instrucción | Origen - </source>
        <translation>Instruction | Source - </translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Parámetro %1</source>
        <translation>Parameter %1</translation>
    </message>
    <message>
        <source>Modificar %1</source>
        <translation>Change %1</translation>
    </message>
</context>
<context>
    <name>VCMapItemsPropiedadModel</name>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCMapLanzadoresActionEditor</name>
    <message>
        <source>Añadir</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>Acciones disponibles</source>
        <translation>Available actions</translation>
    </message>
    <message>
        <source>Acciones seleccionadas</source>
        <translation>Selected actions</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>Separator</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>identificador</source>
        <translation>identifier</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>name</translation>
    </message>
    <message>
        <source>estilos</source>
        <translation>styles</translation>
    </message>
    <message>
        <source>comentarios</source>
        <translation>comments</translation>
    </message>
    <message>
        <source>tabla asociada</source>
        <translation>associated table</translation>
    </message>
    <message>
        <source>Modificar %1 de %2 %3</source>
        <translation>Change %1 of %2 %3</translation>
    </message>
    <message>
        <source>Esta seguro de eliminar el objeto %1: %2</source>
        <translation>Are you sure you want to delete the object %1: %2?</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoPropertyModel</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>Verdadero</source>
        <translation>True</translation>
    </message>
    <message>
        <source>Falso</source>
        <translation>False</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoTreeEditView</name>
    <message>
        <source>Esta seguro de eliminar los objetos</source>
        <translation>Are you sure that you want to delete the objects?</translation>
    </message>
</context>
<context>
    <name>VCMapRejillaEditView</name>
    <message>
        <source>Mostrar/Ocultar cambiar alto de filas</source>
        <translation>Show/hide the row height handles</translation>
    </message>
    <message>
        <source>Alto de título</source>
        <translation>Title height</translation>
    </message>
    <message>
        <source>Ancho de título</source>
        <translation>Title width</translation>
    </message>
    <message>
        <source>Ancho de contenido</source>
        <translation>Content width</translation>
    </message>
    <message>
        <source>Redimensionar ancho %1</source>
        <translation>Resize width of %1</translation>
    </message>
    <message>
        <source>Redimensionar alto %1</source>
        <translation>Resize height of %1</translation>
    </message>
</context>
<context>
    <name>VCMapSvgEditView</name>
    <message>
        <source>Svg</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Importar imagen svg</source>
        <translation>Import SVG image</translation>
    </message>
    <message>
        <source>Exportar imagen svg</source>
        <translation>Export SVG image</translation>
    </message>
    <message>
        <source>Imágenes SVG (*.svg)</source>
        <translation>SVG images (*.svg)</translation>
    </message>
    <message>
        <source>No se ha podido leer %1: %2</source>
        <translation>%1 could not be read: %2</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>%1 could not be written: %2</translation>
    </message>
    <message>
        <source>no es una imagen svg</source>
        <translation>it is no SVG picture</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEditView</name>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
    <message>
        <source>Nuevo campo</source>
        <translation>New field</translation>
    </message>
    <message>
        <source>Nuevo enlace a maestro</source>
        <translation>New link to a master</translation>
    </message>
    <message>
        <source>Nuevo enlace a estatica</source>
        <translation>New link to a static table</translation>
    </message>
    <message>
        <source>Nuevo índice</source>
        <translation>New index</translation>
    </message>
    <message>
        <source>Nuevo índice del campo</source>
        <translation>New index on the field</translation>
    </message>
    <message>
        <source>Nueva actualización</source>
        <translation>New update</translation>
    </message>
    <message>
        <source>Nueva actualización de un total del maestro (elija antes el campo que enlaza con él)</source>
        <translation>New update of a total of the master (choose the field that links to it first)</translation>
    </message>
    <message>
        <source>Nuevo trigger</source>
        <translation>New trigger</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>Delete sub-object</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>Print to a PDF file</translation>
    </message>
    <message>
        <source>Triggers</source>
        <translation>Triggers</translation>
    </message>
    <message>
        <source>Esta tabla ya tiene definidos todos los tipos de trigger disponibles</source>
        <translation>This table already has every kind of trigger</translation>
    </message>
    <message>
        <source>Seleccione el tipo de trigger:</source>
        <translation>Choose the kind of trigger:</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaEditView</name>
    <message>
        <source>Tablas estaticas</source>
        <translation>Static tables</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>New item</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>Delete sub-object</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaModel</name>
    <message>
        <source>Dibujo</source>
        <translation>Picture</translation>
    </message>
</context>
<context>
    <name>VCMapTablaModel</name>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Long.</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>Link</translation>
    </message>
    <message>
        <source>%1 Indice: %2</source>
        <translation>%1 Index: %2</translation>
    </message>
</context>
<context>
    <name>VCMapTitanGridEditView</name>
    <message>
        <source>Ajustar tamaño</source>
        <translation>Fit size</translation>
    </message>
    <message>
        <source>Agrupar %1</source>
        <translation>Group %1</translation>
    </message>
    <message>
        <source>Redimensionar ancho columnas %1</source>
        <translation>Resize the columns of %1</translation>
    </message>
</context>
<context>
    <name>VCMapTuboEditView</name>
    <message>
        <source>Tubos de lista</source>
        <translation>List pipes</translation>
    </message>
    <message>
        <source>Tubos de ficha</source>
        <translation>Record pipes</translation>
    </message>
    <message>
        <source>Nuevo capilar</source>
        <translation>New mapping</translation>
    </message>
    <message>
        <source>Borrar capilar</source>
        <translation>Delete mapping</translation>
    </message>
    <message>
        <source>Capilares automaticos</source>
        <translation>Automatic mappings</translation>
    </message>
    <message>
        <source>Capilares automáticos</source>
        <translation>Automatic mappings</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>No existe la tabla asociada o la tabla de destino</source>
        <translation>The associated table or the target table does not exist</translation>
    </message>
</context>
<context>
    <name>VCMenuListas</name>
    <message>
        <source>&amp;Alta de ficha</source>
        <translation>&amp;New record</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>Adds a record to the table</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>&amp;Edit record</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>Changes a record of the table</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>&amp;Delete record</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>Deletes the selected records from the table</translation>
    </message>
    <message>
        <source>&amp;Invertir</source>
        <translation>Re&amp;verse</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>Reverse</translation>
    </message>
    <message>
        <source>Invierte registros de una lista</source>
        <translation>Reverses the records of a list</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>&amp;Filter</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>Filter</translation>
    </message>
    <message>
        <source>Filtra registros de una lista</source>
        <translation>Filters the records of a list</translation>
    </message>
    <message>
        <source>Ctrl+F3</source>
        <translation>Ctrl+F3</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>&amp;Sort</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>Sort</translation>
    </message>
    <message>
        <source>Ordena registros de una lista</source>
        <translation>Sorts the records of a list</translation>
    </message>
    <message>
        <source>&amp;Partir</source>
        <translation>Sp&amp;lit</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>Split</translation>
    </message>
    <message>
        <source>Parte la lista en dos sublistas</source>
        <translation>Splits the list into two lists</translation>
    </message>
    <message>
        <source>Ctrl+F5</source>
        <translation>Ctrl+F5</translation>
    </message>
    <message>
        <source>&amp;Multipartir</source>
        <translation>Split into &amp;multiple lists</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>Split into several</translation>
    </message>
    <message>
        <source>Multiparte la lista en varias sublistas</source>
        <translation>Splits the list into several lists</translation>
    </message>
    <message>
        <source>Q&amp;uitar de la lista el seleccionado</source>
        <translation>Take the selected one &amp;off the list</translation>
    </message>
    <message>
        <source>Quitar de la lista</source>
        <translation>Take off the list</translation>
    </message>
    <message>
        <source>Quita de la lista el elemento seleccionado</source>
        <translation>Takes the selected one off the list</translation>
    </message>
    <message>
        <source>&amp;Campos duplicados...</source>
        <translation>D&amp;uplicate fields...</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>Duplicate fields</translation>
    </message>
    <message>
        <source>Crea una lista con los que tengan un campo idéntico</source>
        <translation>Makes a list of those that share a field&apos;s value</translation>
    </message>
    <message>
        <source>&amp;Modificar campo...</source>
        <translation>C&amp;hange field...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista</source>
        <translation>Changes a field in all records of the list</translation>
    </message>
    <message>
        <source>M&amp;odificar campo si...</source>
        <translation>Change field &amp;if...</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista que cumplan una condición</source>
        <translation>Changes a field in all records of the list that meet a condition</translation>
    </message>
    <message>
        <source>&amp;Generar vista con los seleccionados</source>
        <translation>Open the selected records in a &amp;new view</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>Open the selected records in a new view</translation>
    </message>
    <message>
        <source>Genera vista con los registros seleccionados</source>
        <translation>Opens the selected records in a new view</translation>
    </message>
    <message>
        <source>&amp;Maestros...</source>
        <translation>&amp;Masters...</translation>
    </message>
    <message>
        <source>Crea una nueva lista con las fichas de los maestros</source>
        <translation>Makes a list of the master records</translation>
    </message>
    <message>
        <source>&amp;Plurales</source>
        <translation>&amp;Details</translation>
    </message>
    <message>
        <source>Presenta plurales de la ficha</source>
        <translation>Shows the details of the record</translation>
    </message>
    <message>
        <source>F4</source>
        <translation>F4</translation>
    </message>
    <message>
        <source>Plurales de &amp;todos...</source>
        <translation>Details of &amp;all...</translation>
    </message>
    <message>
        <source>Presenta plurales de todas las fichas</source>
        <translation>Shows the details of all records</translation>
    </message>
    <message>
        <source>Enviar seleccionadas a la cesta</source>
        <translation>Send the selected ones to the basket</translation>
    </message>
    <message>
        <source>Envía las fichas seleccionadas a la cesta</source>
        <translation>Sends the selected records to the basket</translation>
    </message>
    <message>
        <source>Enviar todas a la cesta</source>
        <translation>Send all to the basket</translation>
    </message>
    <message>
        <source>Envía todas las fichas de la lista a la cesta</source>
        <translation>Sends all records of the list to the basket</translation>
    </message>
    <message>
        <source>Abrir cestas</source>
        <translation>Open baskets</translation>
    </message>
    <message>
        <source>Abre las cestas de la tabla en curso</source>
        <translation>Opens the baskets of this table</translation>
    </message>
    <message>
        <source>&amp;Generar vista con otro visor</source>
        <translation>Open in another &amp;kind of view</translation>
    </message>
    <message>
        <source>Generar vista de toda la lista con otro visor</source>
        <translation>Open the whole list in another kind of view</translation>
    </message>
    <message>
        <source>Exportar a &amp;Xml</source>
        <translation>Export to &amp;XML</translation>
    </message>
    <message>
        <source>Exportar xml</source>
        <translation>Export to XML</translation>
    </message>
    <message>
        <source>&amp;Imprimir</source>
        <translation>&amp;Print</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>&amp;Exportar a pdf</source>
        <translation>Expor&amp;t to PDF</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>Exportar a fichero pdf</source>
        <translation>Export to a PDF file</translation>
    </message>
    <message>
        <source>&amp;Restaurar configuración</source>
        <translation>Restore la&amp;yout</translation>
    </message>
    <message>
        <source>Restaurar configuración</source>
        <translation>Restore layout</translation>
    </message>
    <message>
        <source>Restaurar configuración de la disposición de la rejilla</source>
        <translation>Restore the layout of the grid</translation>
    </message>
    <message>
        <source>&amp;Guardar configuración</source>
        <translation>S&amp;ave layout</translation>
    </message>
    <message>
        <source>Guardar configuración</source>
        <translation>Save layout</translation>
    </message>
    <message>
        <source>Guardar configuración de la disposición de la rejilla</source>
        <translation>Save the layout of the grid</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Copiar selección al portapapeles</source>
        <translation>Copy the selection to the clipboard</translation>
    </message>
    <message>
        <source>&amp;Ficha</source>
        <translation>&amp;Record</translation>
    </message>
    <message>
        <source>&amp;Lista</source>
        <translation>&amp;List</translation>
    </message>
    <message>
        <source>&amp;Navegante</source>
        <translation>&amp;Navigate</translation>
    </message>
    <message>
        <source>&amp;Cestas</source>
        <translation>&amp;Baskets</translation>
    </message>
</context>
<context>
    <name>VCMenuProcesos</name>
    <message>
        <source>Procesos sin &amp;origen</source>
        <translation>Processes without &amp;origin</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;ficha</source>
        <translation>&amp;Processes on a record</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;lista</source>
        <translation>Processes on a &amp;list</translation>
    </message>
</context>
<context>
    <name>VCMimeDataMap</name>
    <message>
        <source>Resolución de identificadores</source>
        <translation>Resolving identifiers</translation>
    </message>
    <message>
        <source>Los objetos pegados tienen referencias sin resolver.
Si lo desea, puede elegir los objetos que las sustituyen.</source>
        <translation>The pasted objects have unresolved references.
If you wish, you can choose the objects that replace them.</translation>
    </message>
</context>
<context>
    <name>VCMultiFileDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Tamaño comprimido</source>
        <translation>Compressed size</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>Real size</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>Modified</translation>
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
    <name>VCNuevaRejillaCamposPage</name>
    <message>
        <source>Añadir</source>
        <translation>Add</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>Remove</translation>
    </message>
    <message>
        <source>Añadir todos</source>
        <translation>Add all</translation>
    </message>
    <message>
        <source>Quitar todos</source>
        <translation>Remove all</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>Campos disponibles:</source>
        <translation>Available fields:</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaWizard</name>
    <message>
        <source>Asistente de nueva rejilla</source>
        <translation>New grid wizard</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>Forms</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>Table:</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Alta:</source>
        <translation>Add:</translation>
    </message>
    <message>
        <source>Modificación:</source>
        <translation>Modify:</translation>
    </message>
    <message>
        <source>Baja:</source>
        <translation>Delete:</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>System palette (active colors)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>System palette (disabled colors)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>System palette (inactive colors)</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>Preview</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>Colors</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la rejilla:</source>
        <translation>Press Finish to create the grid:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasPage</name>
    <message>
        <source>Nombre del proyecto: %1</source>
        <translation>Project name: %1</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasSharedPage</name>
    <message>
        <source>Proyectos heredables de soluciones compartidas:</source>
        <translation>Projects of shared solutions that can be inherited:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionFinPage</name>
    <message>
        <source>Pulse finalizar para crear la solución:</source>
        <translation>Press Finish to create the solution:</translation>
    </message>
    <message>
        <source>Generada con la plantilla: </source>
        <translation>From the template: </translation>
    </message>
    <message>
        <source>Nombre del proyecto de aplicación:</source>
        <translation>Name of the application project:</translation>
    </message>
    <message>
        <source>Nombre del proyecto de datos:</source>
        <translation>Name of the data project:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionIdiomasPage</name>
    <message>
        <source>Idiomas:</source>
        <translation>Languages:</translation>
    </message>
    <message>
        <source>Selección de nuevo idioma:</source>
        <translation>Language to add:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionInicioPage</name>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Compartido</source>
        <translation>Shared</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>Server:</translation>
    </message>
    <message>
        <source>En un servidor, el nombre de una solución solo puede tener letras latinas.</source>
        <translation>On a server, the name of a solution can only have Latin letters.</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionPlantillasPage</name>
    <message>
        <source>Solución vacía</source>
        <translation>Empty solution</translation>
    </message>
    <message>
        <source>Un proyecto de datos</source>
        <translation>A data project</translation>
    </message>
    <message>
        <source>Un proyecto de aplicación</source>
        <translation>An application project</translation>
    </message>
    <message>
        <source>Un proyecto de datos y otro de aplicación</source>
        <translation>A data project and an application project</translation>
    </message>
    <message>
        <source>Plantillas:</source>
        <translation>Templates:</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionWizard</name>
    <message>
        <source>Asistente de nueva solución</source>
        <translation>New solution wizard</translation>
    </message>
</context>
<context>
    <name>VCNuevaTablaWizard</name>
    <message>
        <source>Alfabético</source>
        <translation>Alphabetical</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>Date</translation>
    </message>
    <message>
        <source>Observaciones</source>
        <translation>Remarks</translation>
    </message>
    <message>
        <source>Foto</source>
        <translation>Photo</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>Telephone</translation>
    </message>
    <message>
        <source>Índice alfabético</source>
        <translation>Alphabetical index</translation>
    </message>
    <message>
        <source>Índice de palabras</source>
        <translation>Index of words</translation>
    </message>
    <message>
        <source>Índice de trozos de palabras</source>
        <translation>Index of parts of words</translation>
    </message>
    <message>
        <source>Nombre plural:</source>
        <translation>Plural name:</translation>
    </message>
    <message>
        <source>Nombre singular:</source>
        <translation>Singular name:</translation>
    </message>
    <message>
        <source>Tipo de tabla:</source>
        <translation>Kind of table:</translation>
    </message>
    <message>
        <source>Maestro normal con clave numérica</source>
        <translation>Ordinary master with a numeric key</translation>
    </message>
    <message>
        <source>Submaestro</source>
        <translation>Submaster</translation>
    </message>
    <message>
        <source>Maestro con clave arbolada</source>
        <translation>Master with a tree key</translation>
    </message>
    <message>
        <source>Histórico</source>
        <translation>History</translation>
    </message>
    <message>
        <source>Maestro de extensión</source>
        <translation>Extension master</translation>
    </message>
    <message>
        <source>Tabla de datos padre:</source>
        <translation>Parent data table:</translation>
    </message>
    <message>
        <source>Longitud / Rango</source>
        <translation>Length / Range</translation>
    </message>
    <message>
        <source>&amp;Numeración automática</source>
        <translation>&amp;Automatic numbering</translation>
    </message>
    <message>
        <source>1 bytes - 255</source>
        <translation>1 byte - 255</translation>
    </message>
    <message>
        <source>2 bytes - 65.535</source>
        <translation>2 bytes - 65,535</translation>
    </message>
    <message>
        <source>3 bytes - 16,7 millones</source>
        <translation>3 bytes - 16.7 million</translation>
    </message>
    <message>
        <source>4 bytes - 4.000 millones</source>
        <translation>4 bytes - 4 billion</translation>
    </message>
    <message>
        <source>2 bytes - 1 a 3 caracteres</source>
        <translation>2 bytes - 1 to 3 characters</translation>
    </message>
    <message>
        <source>4 bytes - 1 a 6</source>
        <translation>4 bytes - 1 to 6</translation>
    </message>
    <message>
        <source>6 bytes - 1 a 9</source>
        <translation>6 bytes - 1 to 9</translation>
    </message>
    <message>
        <source>8 bytes - 1 a 12</source>
        <translation>8 bytes - 1 to 12</translation>
    </message>
    <message>
        <source>Otros índices</source>
        <translation>Other indexes</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>Words</translation>
    </message>
    <message>
        <source>Trozos de palabras</source>
        <translation>Parts of words</translation>
    </message>
    <message>
        <source>Datos de la descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Campos a crear</source>
        <translation>Fields to create</translation>
    </message>
    <message>
        <source>Índice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Tablas maestras:</source>
        <translation>Master tables:</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la tabla:</source>
        <translation>Press Finish to create the table:</translation>
    </message>
    <message>
        <source>Asistente de nueva tabla</source>
        <translation>New table wizard</translation>
    </message>
    <message>
        <source>Datos de la clave</source>
        <translation>Key</translation>
    </message>
    <message>
        <source>Nombre del campo:</source>
        <translation>Field name:</translation>
    </message>
    <message>
        <source>Nombre del indice:</source>
        <translation>Index name:</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
</context>
<context>
    <name>VCNuevoChartWizard</name>
    <message>
        <source>Asistente de nuevo gráfico</source>
        <translation>New chart wizard</translation>
    </message>
    <message>
        <source>Tipo de gráfico</source>
        <translation>Chart type</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>Table</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>Category</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioControlesPage</name>
    <message>
        <source>Botones</source>
        <translation>Buttons</translation>
    </message>
    <message>
        <source>Bloque %1</source>
        <translation>Block %1</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioFinPage</name>
    <message>
        <source>Pulse finalizar para crear el formulario:</source>
        <translation>Press Finish to create the form:</translation>
    </message>
    <message>
        <source>Nombre del formulario:</source>
        <translation>Name of the form:</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>Table:</translation>
    </message>
    <message>
        <source>Plantilla:</source>
        <translation>Template:</translation>
    </message>
    <message>
        <source>Posición botones:</source>
        <translation>Position of the buttons:</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioInicioPage</name>
    <message>
        <source>Generar layouts</source>
        <translation>Generate layouts</translation>
    </message>
    <message>
        <source>Bloque de botones</source>
        <translation>Block of buttons</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>Table:</translation>
    </message>
    <message>
        <source>Nombre (requerido):</source>
        <translation>Name (required):</translation>
    </message>
    <message>
        <source>Botones</source>
        <translation>Buttons</translation>
    </message>
    <message>
        <source>Posición:</source>
        <translation>Position:</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizard</name>
    <message>
        <source>Vacía</source>
        <translation>Empty</translation>
    </message>
    <message>
        <source>1 bloque</source>
        <translation>1 block</translation>
    </message>
    <message>
        <source>2 vert.</source>
        <translation>2 vert.</translation>
    </message>
    <message>
        <source>2 horiz.</source>
        <translation>2 horiz.</translation>
    </message>
    <message>
        <source>2 horiz. + 1</source>
        <translation>2 horiz. + 1</translation>
    </message>
    <message>
        <source>1 + 2 horiz.</source>
        <translation>1 + 2 horiz.</translation>
    </message>
    <message>
        <source>2 vert. + 1</source>
        <translation>2 vert. + 1</translation>
    </message>
    <message>
        <source>1 + 2 vert.</source>
        <translation>1 + 2 vert.</translation>
    </message>
    <message>
        <source>Etiqueta encima de edición</source>
        <translation>Label above the edit</translation>
    </message>
    <message>
        <source>Etiq. al lado edición alin. derecha</source>
        <translation>Label beside the edit, right-aligned</translation>
    </message>
    <message>
        <source>Etiq. al lado edición alin. izquierda</source>
        <translation>Label beside the edit, left-aligned</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>Bottom</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>Right</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>Left</translation>
    </message>
    <message>
        <source>Arriba</source>
        <translation>Top</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre maestro</source>
        <translation>Field name+Master name</translation>
    </message>
    <message>
        <source>Nombre campo+Id+Nombre maestro</source>
        <translation>Field name+Id+Master name</translation>
    </message>
    <message>
        <source>Nombre campo+Id</source>
        <translation>Field name+Id</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre tabla estatica</source>
        <translation>Field name+Static table name</translation>
    </message>
    <message>
        <source>Nombre campo+Icono tabla estatica</source>
        <translation>Field name+Static table icon</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>Asistente de nuevo formulario</source>
        <translation>New form wizard</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardBloque</name>
    <message>
        <source>Campos y controles</source>
        <translation>Fields and controls</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>Field</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>Controls</translation>
    </message>
    <message>
        <source>Estirar controles</source>
        <translation>Stretch controls</translation>
    </message>
    <message>
        <source>Distribución</source>
        <translation>Arrangement</translation>
    </message>
    <message>
        <source>Añadir campo</source>
        <translation>Add field</translation>
    </message>
    <message>
        <source>Añadir toda la tabla</source>
        <translation>Add the whole table</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardBloqueBotones</name>
    <message>
        <source>Botones</source>
        <translation>Buttons</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>Command</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>Añadir botón</source>
        <translation>Add button</translation>
    </message>
    <message>
        <source>Alineación vertical:</source>
        <translation>Vertical alignment:</translation>
    </message>
    <message>
        <source>Alineación horizontal:</source>
        <translation>Horizontal alignment:</translation>
    </message>
    <message>
        <source>Sin especificar</source>
        <translation>Unspecified</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardLista</name>
    <message>
        <source>Borrar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Move down</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoModel</name>
    <message>
        <source>(%1, %2)</source>
        <translation>(%1, %2)</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>Separator</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Longitud</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Partes</source>
        <translation>Parts</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>Field</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Indice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>Form</translation>
    </message>
    <message>
        <source>Control</source>
        <translation>Control</translation>
    </message>
    <message>
        <source>Señal</source>
        <translation>Signal</translation>
    </message>
    <message>
        <source>Manejador de evento</source>
        <translation>Event handler</translation>
    </message>
    <message>
        <source>Acción</source>
        <translation>Action</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoTabView</name>
    <message>
        <source>Main</source>
        <translation>Main</translation>
    </message>
    <message>
        <source>Ir al padre</source>
        <translation>Go to the parent</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>Añadir subobjeto</source>
        <translation>Add sub-object</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>Delete sub-object</translation>
    </message>
    <message>
        <source>Ver textos</source>
        <translation>Show texts</translation>
    </message>
    <message>
        <source>Nuevo sub-objeto:</source>
        <translation>New sub-object:</translation>
    </message>
    <message>
        <source>Crea un sub-objeto nuevo en el objeto en curso</source>
        <translation>Creates a new sub-object in the current object</translation>
    </message>
    <message>
        <source>Nuevo manejador de evento</source>
        <translation>New event handler</translation>
    </message>
    <message>
        <source>Lenguaje</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>¿Esta seguro de eliminar los subobjetos seleccionados?</source>
        <translation>Delete the selected sub-objects?</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosDlg</name>
    <message>
        <source>Plataformas y sistemas operativos</source>
        <translation>Platforms and operating systems</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosModel</name>
    <message>
        <source>Plataforma / Sistema operativo</source>
        <translation>Platform / Operating system</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>All platforms</translation>
    </message>
</context>
<context>
    <name>VCPropertyImageModel</name>
    <message>
        <source>Ancho</source>
        <translation>Width</translation>
    </message>
    <message>
        <source>Alto</source>
        <translation>Height</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>Colors</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
</context>
<context>
    <name>VCPropertyModel</name>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
</context>
<context>
    <name>VCProyectoModel</name>
    <message>
        <source>Entrada</source>
        <translation>Input</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>Output</translation>
    </message>
</context>
<context>
    <name>VCResolucionIdsModel</name>
    <message>
        <source>Id sin resolver</source>
        <translation>Unresolved id</translation>
    </message>
    <message>
        <source>Id resuelto</source>
        <translation>Resolved id</translation>
    </message>
</context>
<context>
    <name>VCSeccionInforme</name>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
</context>
<context>
    <name>VCSelectMapDlg</name>
    <message>
        <source>Añadir tipo de objeto</source>
        <translation>Add object type</translation>
    </message>
</context>
<context>
    <name>VCSelectMapObjetoDlg</name>
    <message>
        <source>Objetos</source>
        <translation>Objects</translation>
    </message>
</context>
<context>
    <name>VCSelectMapTablaDlg</name>
    <message>
        <source>Tablas</source>
        <translation>Tables</translation>
    </message>
</context>
<context>
    <name>VCSitioDialog</name>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
    <message>
        <source>Compartida</source>
        <translation>Shared</translation>
    </message>
    <message>
        <source>Importada de:</source>
        <translation>Imported from:</translation>
    </message>
    <message>
        <source>Propiedades de la solución</source>
        <translation>Solution properties</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>Name:</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>Version:</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>Server:</translation>
    </message>
    <message>
        <source>Nº historia:</source>
        <translation>History no.:</translation>
    </message>
    <message>
        <source>Modificada:</source>
        <translation>Modified:</translation>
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
        <source>Nombre vacío</source>
        <translation>Empty name</translation>
    </message>
    <message>
        <source>El nombre de la solución no puede estar vacío</source>
        <translation>The name of the solution cannot be empty</translation>
    </message>
</context>
<context>
    <name>VCSitiosModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>Ver.</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>Local</translation>
    </message>
</context>
<context>
    <name>VCSolucionScene</name>
    <message>
        <source>Herencia cancelada</source>
        <translation>Inheritance canceled</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un proyecto</source>
        <translation>Drop it on a project</translation>
    </message>
    <message>
        <source>El proyecto %1 ya hereda de %2</source>
        <translation>Project %1 already inherits from %2</translation>
    </message>
    <message>
        <source>El proyecto %2 hereda de %1
No se aceptan redundancias cíclicas</source>
        <translation>Project %2 inherits from %1
Circular inheritance is not allowed</translation>
    </message>
    <message>
        <source>Los proyectos de datos no puede heredar de los de aplicación</source>
        <translation>Data projects cannot inherit from application projects</translation>
    </message>
</context>
<context>
    <name>VCSolucionView</name>
    <message>
        <source>Esquema de solucion</source>
        <translation>Solution diagram</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>Shared solutions</translation>
    </message>
    <message>
        <source>Recalcular la escena</source>
        <translation>Lay out again</translation>
    </message>
    <message>
        <source>Filtrar herencia redundante</source>
        <translation>Hide redundant inheritance</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>Print to file</translation>
    </message>
    <message>
        <source>Edición</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>View</translation>
    </message>
    <message>
        <source>Crear herencia</source>
        <translation>Create inheritance</translation>
    </message>
    <message>
        <source>Modo: %1</source>
        <translation>Mode: %1</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>Zoom</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>All</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>Data</translation>
    </message>
    <message>
        <source>Aplicación</source>
        <translation>Application</translation>
    </message>
    <message>
        <source>Ver proyectos</source>
        <translation>Projects shown</translation>
    </message>
    <message>
        <source>On/Off la solución %1</source>
        <translation>Show or hide the solution %1</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>The diagram could not be printed</translation>
    </message>
</context>
<context>
    <name>VCSplitterInforme</name>
    <message>
        <source>Redimensionar %1</source>
        <translation>Resize %1</translation>
    </message>
</context>
<context>
    <name>VCTablaFormulasDlg</name>
    <message>
        <source>Fórmula</source>
        <translation>Formula</translation>
    </message>
</context>
<context>
    <name>VCTrackerContenedor</name>
    <message>
        <source>Redimensionar %1</source>
        <translation>Resize %1</translation>
    </message>
</context>
<context>
    <name>VCUserPasswordDlg</name>
    <message>
        <source>Usuario:</source>
        <translation>User:</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>Password:</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>Connect</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDatasourceControl</name>
    <message>
        <source>Identificador para tabla de Korlan</source>
        <translation>Korlan table identifier</translation>
    </message>
    <message>
        <source>Padre del origen de datos</source>
        <translation>Parent of the data source</translation>
    </message>
    <message>
        <source>Proceso del origen de datos</source>
        <translation>Process of the data source</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
    <message>
        <source>Campo ordenación %1</source>
        <translation>Sort field %1</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDlgModificador</name>
    <message>
        <source>Origen de datos</source>
        <translation>Data source</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>Chart</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCVariablesSistemaModel</name>
    <message>
        <source>Variable</source>
        <translation>Variable</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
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
<context>
    <name>VCWidgetTrackerGestor</name>
    <message>
        <source>Mover</source>
        <translation>Move</translation>
    </message>
    <message>
        <source>Redimensionar</source>
        <translation>Resize</translation>
    </message>
    <message>
        <source>Alinear</source>
        <translation>Align</translation>
    </message>
    <message>
        <source>Adjuntar</source>
        <translation>Attach</translation>
    </message>
    <message>
        <source>Repartir</source>
        <translation>Distribute</translation>
    </message>
    <message>
        <source>Centrar</source>
        <translation>Center</translation>
    </message>
    <message>
        <source>Ajustar tamaño a contenido</source>
        <translation>Fit size to content</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
</context>
<context>
    <name>VImageEdit</name>
    <message>
        <source>Estirar / Encoger</source>
        <translation>Stretch / Shrink</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>Fit without enlarging</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>Fit</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Tamaño original centrado</source>
        <translation>Original size, centered</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>Cut</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>Paste</translation>
    </message>
    <message>
        <source>Editar imagen</source>
        <translation>Edit image</translation>
    </message>
    <message>
        <source>Activar cámara</source>
        <translation>Start camera</translation>
    </message>
    <message>
        <source>Hacer foto</source>
        <translation>Take photo</translation>
    </message>
    <message>
        <source>Salir del modo cámara</source>
        <translation>Leave camera mode</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>Auto</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>Manual</translation>
    </message>
    <message>
        <source>Retrato</source>
        <translation>Portrait</translation>
    </message>
    <message>
        <source>Noche</source>
        <translation>Night</translation>
    </message>
    <message>
        <source>Luz de fondo</source>
        <translation>Backlight</translation>
    </message>
    <message>
        <source>Punto de mira</source>
        <translation>Spotlight</translation>
    </message>
    <message>
        <source>Deportes</source>
        <translation>Sports</translation>
    </message>
    <message>
        <source>Nieve</source>
        <translation>Snow</translation>
    </message>
    <message>
        <source>Playa</source>
        <translation>Beach</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>Large</translation>
    </message>
    <message>
        <source>Pequeña</source>
        <translation>Small</translation>
    </message>
    <message>
        <source>Modo del fabricante</source>
        <translation>Vendor mode</translation>
    </message>
    <message>
        <source>Exposición</source>
        <translation>Exposure</translation>
    </message>
    <message>
        <source>Compensación de la exposición</source>
        <translation>Exposure compensation</translation>
    </message>
    <message>
        <source>Off</source>
        <translation>Off</translation>
    </message>
    <message>
        <source>On</source>
        <translation>On</translation>
    </message>
    <message>
        <source>Red Eye Reduction</source>
        <translation>Red Eye Reduction</translation>
    </message>
    <message>
        <source>Fill</source>
        <translation>Fill</translation>
    </message>
    <message>
        <source>Torch</source>
        <translation>Torch</translation>
    </message>
    <message>
        <source>Video Light</source>
        <translation>Video Light</translation>
    </message>
    <message>
        <source>Slow Sync Front Curtain</source>
        <translation>Slow Sync Front Curtain</translation>
    </message>
    <message>
        <source>Slow Sync Rear Curtain</source>
        <translation>Slow Sync Rear Curtain</translation>
    </message>
    <message>
        <source>Flash</source>
        <translation>Flash</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
    <message>
        <source>Foto no guardada</source>
        <translation>Photo not saved</translation>
    </message>
</context>
</TS>
