<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCCalculador</name>
    <message>
        <source>Indica si el texto pertenece a un juego de caracteres Alfa</source>
        <translation>文本是否属于某个 Alfa 字符集</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 40</source>
        <translation>字符在 Alfa 40 中的代码</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 64</source>
        <translation>字符在 Alfa 64 中的代码</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 128</source>
        <translation>字符在 Alfa 128 中的代码</translation>
    </message>
    <message>
        <source>Código de un carácter en Alfa 256</source>
        <translation>字符在 Alfa 256 中的代码</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 40</source>
        <translation>Alfa 40 代码对应的字符</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 64</source>
        <translation>Alfa 64 代码对应的字符</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 128</source>
        <translation>Alfa 128 代码对应的字符</translation>
    </message>
    <message>
        <source>Carácter de un código Alfa 256</source>
        <translation>Alfa 256 代码对应的字符</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 40</source>
        <translation>将文本调整为 Alfa 40</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 64</source>
        <translation>将文本调整为 Alfa 64</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 128</source>
        <translation>将文本调整为 Alfa 128</translation>
    </message>
    <message>
        <source>Ajusta un texto a Alfa 256</source>
        <translation>将文本调整为 Alfa 256</translation>
    </message>
    <message>
        <source>Devuelve el texto sin etiquetas HTML</source>
        <translation>去除 HTML 标签的文本</translation>
    </message>
    <message>
        <source>Convierte un texto en HTML</source>
        <translation>将文本转换为 HTML</translation>
    </message>
    <message>
        <source>Código Unicode del primer carácter</source>
        <translation>首字符的 Unicode 代码</translation>
    </message>
    <message>
        <source>Carácter de un código Unicode</source>
        <translation>Unicode 代码对应的字符</translation>
    </message>
    <message>
        <source>Codifica un texto en Base64</source>
        <translation>用 Base64 编码文本</translation>
    </message>
    <message>
        <source>Descodifica un texto en Base64</source>
        <translation>解码 Base64 文本</translation>
    </message>
    <message>
        <source>Codifica un texto para una URL</source>
        <translation>为 URL 编码文本</translation>
    </message>
    <message>
        <source>Descodifica un texto de una URL</source>
        <translation>解码 URL 文本</translation>
    </message>
    <message>
        <source>Resumen criptográfico de un texto</source>
        <translation>文本的加密摘要</translation>
    </message>
    <message>
        <source>Dígito de control EAN de un código</source>
        <translation>代码的 EAN 校验位</translation>
    </message>
    <message>
        <source>Color de sus tres componentes</source>
        <translation>由三个分量组成的颜色</translation>
    </message>
    <message>
        <source>Componente roja de un color</source>
        <translation>颜色的红色分量</translation>
    </message>
    <message>
        <source>Componente verde de un color</source>
        <translation>颜色的绿色分量</translation>
    </message>
    <message>
        <source>Componente azul de un color</source>
        <translation>颜色的蓝色分量</translation>
    </message>
    <message>
        <source>Aclara un color</source>
        <translation>使颜色变亮</translation>
    </message>
    <message>
        <source>Oscurece un color</source>
        <translation>使颜色变暗</translation>
    </message>
    <message>
        <source>Mezcla dos colores</source>
        <translation>混合两种颜色</translation>
    </message>
    <message>
        <source>Blanco o negro, el que mejor se lee sobre un color</source>
        <translation>在某颜色上更易读的白色或黑色</translation>
    </message>
    <message>
        <source>Indica si un texto nombra un color</source>
        <translation>文本是否为颜色名称</translation>
    </message>
    <message>
        <source>Convierte en número</source>
        <translation>转换为数字</translation>
    </message>
    <message>
        <source>Convierte en texto</source>
        <translation>转换为文本</translation>
    </message>
    <message>
        <source>Convierte en fecha</source>
        <translation>转换为日期</translation>
    </message>
    <message>
        <source>Convierte en hora</source>
        <translation>转换为时间</translation>
    </message>
    <message>
        <source>Convierte en fecha y hora</source>
        <translation>转换为日期时间</translation>
    </message>
    <message>
        <source>Número con decimales fijos</source>
        <translation>固定小数位的数字</translation>
    </message>
    <message>
        <source>Número de un texto escrito en el idioma en curso</source>
        <translation>按当前语言书写的文本所表示的数字</translation>
    </message>
    <message>
        <source>Fecha con un formato</source>
        <translation>按格式显示日期</translation>
    </message>
    <message>
        <source>Hora con un formato</source>
        <translation>按格式显示时间</translation>
    </message>
    <message>
        <source>Fecha y hora con un formato</source>
        <translation>按格式显示日期时间</translation>
    </message>
    <message>
        <source>Fecha de un texto con un formato</source>
        <translation>按格式读取文本中的日期</translation>
    </message>
    <message>
        <source>Fecha y hora de un texto con un formato</source>
        <translation>按格式读取文本中的日期时间</translation>
    </message>
    <message>
        <source>Número entero escrito en otra base</source>
        <translation>以其他进制书写的整数</translation>
    </message>
    <message>
        <source>Número entero leído en otra base</source>
        <translation>以其他进制读取的整数</translation>
    </message>
    <message>
        <source>Tipo de un valor</source>
        <translation>值的类型</translation>
    </message>
    <message>
        <source>Suma de los valores</source>
        <translation>各值之和</translation>
    </message>
    <message>
        <source>Producto de los valores</source>
        <translation>各值之积</translation>
    </message>
    <message>
        <source>Media de los valores</source>
        <translation>各值的平均值</translation>
    </message>
    <message>
        <source>Mediana de los valores</source>
        <translation>各值的中位数</translation>
    </message>
    <message>
        <source>Mayor de los valores</source>
        <translation>各值中的最大值</translation>
    </message>
    <message>
        <source>Menor de los valores</source>
        <translation>各值中的最小值</translation>
    </message>
    <message>
        <source>Diferencia entre el mayor y el menor</source>
        <translation>最大值与最小值之差</translation>
    </message>
    <message>
        <source>Número de valores no vacíos</source>
        <translation>非空值的个数</translation>
    </message>
    <message>
        <source>Varianza de los valores</source>
        <translation>各值的方差</translation>
    </message>
    <message>
        <source>Desviación típica de los valores</source>
        <translation>各值的标准差</translation>
    </message>
    <message>
        <source>Tanto por ciento de una cantidad</source>
        <translation>金额的百分比</translation>
    </message>
    <message>
        <source>Aumenta una cantidad en un tanto por ciento</source>
        <translation>按百分比增加金额</translation>
    </message>
    <message>
        <source>Disminuye una cantidad en un tanto por ciento</source>
        <translation>按百分比减少金额</translation>
    </message>
    <message>
        <source>Tanto por ciento que una parte es del total</source>
        <translation>部分占总数的百分比</translation>
    </message>
    <message>
        <source>Variación en tanto por ciento</source>
        <translation>变化的百分比</translation>
    </message>
    <message>
        <source>Base de un total con impuesto incluido</source>
        <translation>含税总额的税前金额</translation>
    </message>
    <message>
        <source>Interés simple</source>
        <translation>单利</translation>
    </message>
    <message>
        <source>Interés compuesto</source>
        <translation>复利</translation>
    </message>
    <message>
        <source>Valor actual de un valor futuro</source>
        <translation>未来值的现值</translation>
    </message>
    <message>
        <source>Cuota constante de un préstamo</source>
        <translation>贷款的等额还款</translation>
    </message>
    <message>
        <source>Valor actual neto de unos flujos</source>
        <translation>现金流的净现值</translation>
    </message>
    <message>
        <source>Cuota de amortización lineal</source>
        <translation>直线折旧额</translation>
    </message>
    <message>
        <source>Fecha de hoy</source>
        <translation>今天的日期</translation>
    </message>
    <message>
        <source>Fecha de un año, un mes y un día</source>
        <translation>由年、月、日组成的日期</translation>
    </message>
    <message>
        <source>Año de una fecha</source>
        <translation>日期的年份</translation>
    </message>
    <message>
        <source>Mes de una fecha</source>
        <translation>日期的月份</translation>
    </message>
    <message>
        <source>Día del mes de una fecha</source>
        <translation>日期的日</translation>
    </message>
    <message>
        <source>Día de la semana</source>
        <translation>星期几</translation>
    </message>
    <message>
        <source>Día del año</source>
        <translation>一年中的第几天</translation>
    </message>
    <message>
        <source>Semana del año</source>
        <translation>一年中的第几周</translation>
    </message>
    <message>
        <source>Año al que pertenece la semana</source>
        <translation>该周所属的年份</translation>
    </message>
    <message>
        <source>Trimestre</source>
        <translation>季度</translation>
    </message>
    <message>
        <source>Número de días del mes</source>
        <translation>当月天数</translation>
    </message>
    <message>
        <source>Indica si un año es bisiesto</source>
        <translation>是否为闰年</translation>
    </message>
    <message>
        <source>Suma días a una fecha</source>
        <translation>给日期加天数</translation>
    </message>
    <message>
        <source>Suma meses a una fecha</source>
        <translation>给日期加月数</translation>
    </message>
    <message>
        <source>Suma años a una fecha</source>
        <translation>给日期加年数</translation>
    </message>
    <message>
        <source>Días entre dos fechas</source>
        <translation>两个日期之间的天数</translation>
    </message>
    <message>
        <source>Meses completos entre dos fechas</source>
        <translation>两个日期之间的整月数</translation>
    </message>
    <message>
        <source>Años completos entre dos fechas</source>
        <translation>两个日期之间的整年数</translation>
    </message>
    <message>
        <source>Primer día del mes</source>
        <translation>当月第一天</translation>
    </message>
    <message>
        <source>Último día del mes</source>
        <translation>当月最后一天</translation>
    </message>
    <message>
        <source>Días laborables entre dos fechas</source>
        <translation>两个日期之间的工作日数</translation>
    </message>
    <message>
        <source>Suma días laborables a una fecha</source>
        <translation>给日期加工作日</translation>
    </message>
    <message>
        <source>Lunes de la semana</source>
        <translation>该周的星期一</translation>
    </message>
    <message>
        <source>Nombre del día de la semana</source>
        <translation>星期名称</translation>
    </message>
    <message>
        <source>Nombre del mes</source>
        <translation>月份名称</translation>
    </message>
    <message>
        <source>Hora actual</source>
        <translation>当前时间</translation>
    </message>
    <message>
        <source>Hora de sus partes</source>
        <translation>由各部分组成的时间</translation>
    </message>
    <message>
        <source>Hora de un tiempo</source>
        <translation>时间的小时</translation>
    </message>
    <message>
        <source>Minutos de un tiempo</source>
        <translation>时间的分钟</translation>
    </message>
    <message>
        <source>Segundos de un tiempo</source>
        <translation>时间的秒</translation>
    </message>
    <message>
        <source>Suma segundos a una hora o a un tiempo</source>
        <translation>给时间或日期时间加秒数</translation>
    </message>
    <message>
        <source>Suma minutos a una hora o a un tiempo</source>
        <translation>给时间或日期时间加分钟数</translation>
    </message>
    <message>
        <source>Segundos entre dos horas o dos tiempos</source>
        <translation>两个时间之间的秒数</translation>
    </message>
    <message>
        <source>Hora como número de horas con decimales</source>
        <translation>以带小数的小时数表示的时间</translation>
    </message>
    <message>
        <source>Segundos como horas, minutos y segundos</source>
        <translation>以时、分、秒表示的秒数</translation>
    </message>
    <message>
        <source>Fecha y hora actuales</source>
        <translation>当前日期时间</translation>
    </message>
    <message>
        <source>Une una fecha y una hora</source>
        <translation>合并日期和时间</translation>
    </message>
    <message>
        <source>Convierte un tiempo local en universal</source>
        <translation>将本地时间转换为世界时</translation>
    </message>
    <message>
        <source>Convierte un tiempo universal en local</source>
        <translation>将世界时转换为本地时间</translation>
    </message>
    <message>
        <source>Segundos desde 1970</source>
        <translation>自 1970 年起的秒数</translation>
    </message>
    <message>
        <source>Tiempo de los segundos desde 1970</source>
        <translation>自 1970 年起的秒数对应的时间</translation>
    </message>
    <message>
        <source>Elige entre dos valores según una condición</source>
        <translation>按条件在两个值中选择</translation>
    </message>
    <message>
        <source>Elige un valor por su número</source>
        <translation>按序号选择值</translation>
    </message>
    <message>
        <source>Resultado del primer caso igual a un valor</source>
        <translation>第一个与值相等的情况的结果</translation>
    </message>
    <message>
        <source>Indica si se cumplen todas las condiciones</source>
        <translation>是否所有条件都成立</translation>
    </message>
    <message>
        <source>Indica si se cumple alguna condición</source>
        <translation>是否有条件成立</translation>
    </message>
    <message>
        <source>Indica si se cumple solo una de dos condiciones</source>
        <translation>两个条件中是否仅有一个成立</translation>
    </message>
    <message>
        <source>Niega una condición</source>
        <translation>对条件取反</translation>
    </message>
    <message>
        <source>Indica si un valor está vacío</source>
        <translation>值是否为空</translation>
    </message>
    <message>
        <source>Primer valor no vacío</source>
        <translation>第一个非空值</translation>
    </message>
    <message>
        <source>Indica si un valor está entre otros dos</source>
        <translation>值是否介于另外两个值之间</translation>
    </message>
    <message>
        <source>Indica si un valor está en una lista</source>
        <translation>值是否在列表中</translation>
    </message>
    <message>
        <source>Indica si un texto es un número</source>
        <translation>文本是否为数字</translation>
    </message>
    <message>
        <source>Valor absoluto</source>
        <translation>绝对值</translation>
    </message>
    <message>
        <source>Signo de un número</source>
        <translation>数字的符号</translation>
    </message>
    <message>
        <source>Parte entera</source>
        <translation>整数部分</translation>
    </message>
    <message>
        <source>Parte decimal</source>
        <translation>小数部分</translation>
    </message>
    <message>
        <source>Redondea un número</source>
        <translation>四舍五入</translation>
    </message>
    <message>
        <source>Redondea hacia arriba</source>
        <translation>向上舍入</translation>
    </message>
    <message>
        <source>Redondea hacia abajo</source>
        <translation>向下舍入</translation>
    </message>
    <message>
        <source>Redondea al múltiplo más próximo</source>
        <translation>舍入到最接近的倍数</translation>
    </message>
    <message>
        <source>Cociente entero de una división</source>
        <translation>除法的整数商</translation>
    </message>
    <message>
        <source>Raíz cuadrada</source>
        <translation>平方根</translation>
    </message>
    <message>
        <source>Potencia de un número</source>
        <translation>数字的幂</translation>
    </message>
    <message>
        <source>Exponencial</source>
        <translation>指数函数</translation>
    </message>
    <message>
        <source>Logaritmo neperiano</source>
        <translation>自然对数</translation>
    </message>
    <message>
        <source>Logaritmo decimal</source>
        <translation>常用对数</translation>
    </message>
    <message>
        <source>Logaritmo en una base</source>
        <translation>指定底数的对数</translation>
    </message>
    <message>
        <source>Factorial de un número</source>
        <translation>数字的阶乘</translation>
    </message>
    <message>
        <source>Número aleatorio entre 0 y 1</source>
        <translation>0 到 1 之间的随机数</translation>
    </message>
    <message>
        <source>Número entero aleatorio entre dos</source>
        <translation>两数之间的随机整数</translation>
    </message>
    <message>
        <source>Número pi</source>
        <translation>圆周率</translation>
    </message>
    <message>
        <source>Seno</source>
        <translation>正弦</translation>
    </message>
    <message>
        <source>Coseno</source>
        <translation>余弦</translation>
    </message>
    <message>
        <source>Tangente</source>
        <translation>正切</translation>
    </message>
    <message>
        <source>Arco seno</source>
        <translation>反正弦</translation>
    </message>
    <message>
        <source>Arco coseno</source>
        <translation>反余弦</translation>
    </message>
    <message>
        <source>Arco tangente</source>
        <translation>反正切</translation>
    </message>
    <message>
        <source>Ángulo de un punto</source>
        <translation>点的角度</translation>
    </message>
    <message>
        <source>Convierte radianes en grados</source>
        <translation>弧度转换为角度</translation>
    </message>
    <message>
        <source>Convierte grados en radianes</source>
        <translation>角度转换为弧度</translation>
    </message>
    <message>
        <source>Quita los acentos</source>
        <translation>去除重音符号</translation>
    </message>
    <message>
        <source>Invierte el orden de los caracteres</source>
        <translation>反转字符顺序</translation>
    </message>
    <message>
        <source>Primeras palabras enteras que caben en una longitud</source>
        <translation>指定长度内可容纳的前几个完整单词</translation>
    </message>
    <message>
        <source>Últimas palabras enteras que caben en una longitud</source>
        <translation>指定长度内可容纳的后几个完整单词</translation>
    </message>
    <message>
        <source>Pone en mayúscula la inicial de cada palabra</source>
        <translation>每个单词首字母大写</translation>
    </message>
    <message>
        <source>Número de palabras del texto</source>
        <translation>文本的单词数</translation>
    </message>
    <message>
        <source>Palabra de un texto</source>
        <translation>文本中的单词</translation>
    </message>
    <message>
        <source>Pone en mayúscula el primer carácter</source>
        <translation>首字符大写</translation>
    </message>
    <message>
        <source>Iniciales de las palabras</source>
        <translation>各单词的首字母</translation>
    </message>
    <message>
        <source>Dirección IP del servidor</source>
        <translation>服务器的 IP 地址</translation>
    </message>
    <message>
        <source>Dirección IP del cliente</source>
        <translation>客户端的 IP 地址</translation>
    </message>
    <message>
        <source>Nombre del equipo</source>
        <translation>计算机名称</translation>
    </message>
    <message>
        <source>Nombre del sistema operativo</source>
        <translation>操作系统名称</translation>
    </message>
    <message>
        <source>Código del idioma en curso</source>
        <translation>当前语言代码</translation>
    </message>
    <message>
        <source>Código del país en curso</source>
        <translation>当前国家代码</translation>
    </message>
    <message>
        <source>Identificador único nuevo</source>
        <translation>新的唯一标识符</translation>
    </message>
    <message>
        <source>Nombre del fichero de una senda</source>
        <translation>路径中的文件名</translation>
    </message>
    <message>
        <source>Nombre del fichero sin extensión</source>
        <translation>不含扩展名的文件名</translation>
    </message>
    <message>
        <source>Extensión del fichero</source>
        <translation>文件扩展名</translation>
    </message>
    <message>
        <source>Directorio de una senda</source>
        <translation>路径中的目录</translation>
    </message>
    <message>
        <source>Une un directorio y un nombre</source>
        <translation>合并目录和名称</translation>
    </message>
    <message>
        <source>Indica si un nombre vale para un fichero</source>
        <translation>名称是否可用作文件名</translation>
    </message>
    <message>
        <source>Convierte un texto en un nombre de fichero válido</source>
        <translation>将文本转换为有效的文件名</translation>
    </message>
    <message>
        <source>Cambia una variable local y devuelve su valor</source>
        <translation>修改局部变量并返回其值</translation>
    </message>
    <message>
        <source>Número de elementos de una variable array</source>
        <translation>数组变量的元素个数</translation>
    </message>
    <message>
        <source>Valor que tenía un campo al leer la ficha</source>
        <translation>读取记录时字段的值</translation>
    </message>
    <message>
        <source>Número de caracteres del texto</source>
        <translation>文本的字符数</translation>
    </message>
    <message>
        <source>Primeros caracteres del texto</source>
        <translation>文本的前几个字符</translation>
    </message>
    <message>
        <source>Últimos caracteres del texto</source>
        <translation>文本的后几个字符</translation>
    </message>
    <message>
        <source>Parte del texto desde una posición</source>
        <translation>文本从某位置开始的部分</translation>
    </message>
    <message>
        <source>Texto en mayúsculas</source>
        <translation>大写文本</translation>
    </message>
    <message>
        <source>Texto en minúsculas</source>
        <translation>小写文本</translation>
    </message>
    <message>
        <source>Quita los blancos de los extremos</source>
        <translation>去除两端空白</translation>
    </message>
    <message>
        <source>Quita los blancos del principio</source>
        <translation>去除开头空白</translation>
    </message>
    <message>
        <source>Quita los blancos del final</source>
        <translation>去除结尾空白</translation>
    </message>
    <message>
        <source>Quita los blancos repetidos y los de los extremos</source>
        <translation>去除重复空白和两端空白</translation>
    </message>
    <message>
        <source>Posición de un texto dentro de otro</source>
        <translation>一个文本在另一个文本中的位置</translation>
    </message>
    <message>
        <source>Última posición de un texto dentro de otro</source>
        <translation>一个文本在另一个文本中的最后位置</translation>
    </message>
    <message>
        <source>Indica si un texto contiene a otro</source>
        <translation>文本是否包含另一文本</translation>
    </message>
    <message>
        <source>Indica si el texto comienza por otro</source>
        <translation>文本是否以另一文本开头</translation>
    </message>
    <message>
        <source>Indica si el texto termina por otro</source>
        <translation>文本是否以另一文本结尾</translation>
    </message>
    <message>
        <source>Número de veces que aparece un texto en otro</source>
        <translation>一个文本在另一个文本中出现的次数</translation>
    </message>
    <message>
        <source>Cambia un texto por otro</source>
        <translation>用另一文本替换文本</translation>
    </message>
    <message>
        <source>Inserta un texto en una posición</source>
        <translation>在某位置插入文本</translation>
    </message>
    <message>
        <source>Quita una parte del texto</source>
        <translation>去除文本的一部分</translation>
    </message>
    <message>
        <source>Repite un texto</source>
        <translation>重复文本</translation>
    </message>
    <message>
        <source>Rellena por la izquierda hasta una longitud</source>
        <translation>在左侧填充到指定长度</translation>
    </message>
    <message>
        <source>Rellena por la derecha hasta una longitud</source>
        <translation>在右侧填充到指定长度</translation>
    </message>
    <message>
        <source>Parte de un texto dividido por un separador</source>
        <translation>由分隔符分开的文本的一部分</translation>
    </message>
    <message>
        <source>Número de partes de un texto dividido por un separador</source>
        <translation>由分隔符分开的文本的部分数</translation>
    </message>
    <message>
        <source>Compara dos textos sin distinguir mayúsculas ni acentos</source>
        <translation>不区分大小写和重音比较两个文本</translation>
    </message>
    <message>
        <source>Deja solo los caracteres indicados</source>
        <translation>只保留指定字符</translation>
    </message>
    <message>
        <source>Quita los caracteres indicados</source>
        <translation>去除指定字符</translation>
    </message>
    <message>
        <source>Indica si el texto cumple un patrón con * y ?</source>
        <translation>文本是否符合含 * 和 ? 的模式</translation>
    </message>
    <message>
        <source>Une varios valores como texto</source>
        <translation>将多个值连接为文本</translation>
    </message>
    <message>
        <source>Une los textos no vacíos con un separador</source>
        <translation>用分隔符连接非空文本</translation>
    </message>
    <message>
        <source>Error. Fórmula recursiva</source>
        <translation>错误。公式递归</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
    <message>
        <source>Error: Campo inexistente %1</source>
        <translation>错误：字段 %1 不存在</translation>
    </message>
    <message>
        <source>Error: Variable inexistente %1</source>
        <translation>错误：变量 %1 不存在</translation>
    </message>
    <message>
        <source>Tamaño de la lista</source>
        <translation>列表大小</translation>
    </message>
    <message>
        <source>Posición en la lista</source>
        <translation>在列表中的位置</translation>
    </message>
    <message>
        <source>Página actual</source>
        <translation>当前页</translation>
    </message>
    <message>
        <source>Nº total de páginas</source>
        <translation>总页数</translation>
    </message>
    <message>
        <source>Nombre del usuario</source>
        <translation>用户名称</translation>
    </message>
    <message>
        <source>Directorio caché cliente</source>
        <translation>客户端缓存目录</translation>
    </message>
    <message>
        <source>El usuario es supervisor?</source>
        <translation>用户是否为管理员？</translation>
    </message>
    <message>
        <source>Dato de traspaso</source>
        <translation>传递数据</translation>
    </message>
    <message>
        <source>Valor elemento de la serie</source>
        <translation>系列元素的值</translation>
    </message>
    <message>
        <source>Valor total de la serie</source>
        <translation>系列的总值</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>加</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>减</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>乘</translation>
    </message>
    <message>
        <source>División</source>
        <translation>除</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>余数或模</translation>
    </message>
    <message>
        <source>Igual que</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>不等于</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Operador Y</source>
        <translation>与运算符</translation>
    </message>
    <message>
        <source>Operador O</source>
        <translation>或运算符</translation>
    </message>
    <message>
        <source>Error. Función remota %1: %2</source>
        <translation>错误。远程函数 %1：%2</translation>
    </message>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>脚本错误：%1
%2</translation>
    </message>
    <message>
        <source>Error: Constante inexistente %1</source>
        <translation>错误：常量 %1 不存在</translation>
    </message>
    <message>
        <source>Error. Función inexistente %1</source>
        <translation>错误。函数 %1 不存在</translation>
    </message>
    <message>
        <source>Error. Dll %1 inexistente</source>
        <translation>错误。Dll %1 不存在</translation>
    </message>
    <message>
        <source>Error: Falta cierre de paréntesis</source>
        <translation>错误：缺少右括号</translation>
    </message>
    <message>
        <source>Error: Falta cierre de corchete</source>
        <translation>错误：缺少右方括号</translation>
    </message>
    <message>
        <source>Error: Falta cierre de comillas</source>
        <translation>错误：缺少右引号</translation>
    </message>
    <message>
        <source>Error: Falta un operando</source>
        <translation>错误：缺少操作数</translation>
    </message>
    <message>
        <source>Error. Símbolo desconocido: %1</source>
        <translation>错误。未知符号：%1</translation>
    </message>
    <message>
        <source>Error. Número de parámetros incorrecto: %1</source>
        <translation>错误。参数个数不正确：%1</translation>
    </message>
    <message>
        <source>Error. Fórmula demasiado anidada</source>
        <translation>错误。公式嵌套过深</translation>
    </message>
    <message>
        <source>Error. Función sin paréntesis %1</source>
        <translation>错误。函数缺少括号：%1</translation>
    </message>
    <message>
        <source>Error. Función de dll sin paréntesis</source>
        <translation>错误。Dll 函数缺少括号</translation>
    </message>
    <message>
        <source>Error. La sintaxis ha de ser dll:IDREFDLL.IDFUNCION(x)</source>
        <translation>错误。语法应为 dll:IDREFDLL.IDFUNCION(x)</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>单词</translation>
    </message>
    <message>
        <source>Juegos de caracteres</source>
        <translation>字符集</translation>
    </message>
    <message>
        <source>Codificación</source>
        <translation>编码</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Trigonometría</source>
        <translation>三角函数</translation>
    </message>
    <message>
        <source>Estadística</source>
        <translation>统计</translation>
    </message>
    <message>
        <source>Finanzas</source>
        <translation>财务</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Horas</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Conversión</source>
        <translation>转换</translation>
    </message>
    <message>
        <source>Lógica</source>
        <translation>逻辑</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>系统</translation>
    </message>
    <message>
        <source>Sendas</source>
        <translation>路径</translation>
    </message>
    <message>
        <source>Variables y campos</source>
        <translation>变量和字段</translation>
    </message>
</context>
<context>
    <name>VCFormula</name>
    <message>
        <source>Korlan</source>
        <translation>Korlan</translation>
    </message>
    <message>
        <source>JavaScript</source>
        <translation>JavaScript</translation>
    </message>
</context>
<context>
    <name>ParametrosFormula</name>
    <message>
        <source>agrupar</source>
        <translation>分组</translation>
    </message>
    <message>
        <source>algoritmo</source>
        <translation>算法</translation>
    </message>
    <message>
        <source>antes</source>
        <translation>原值</translation>
    </message>
    <message>
        <source>azul</source>
        <translation>蓝</translation>
    </message>
    <message>
        <source>año</source>
        <translation>年</translation>
    </message>
    <message>
        <source>años</source>
        <translation>年数</translation>
    </message>
    <message>
        <source>base</source>
        <translation>基数</translation>
    </message>
    <message>
        <source>buscado</source>
        <translation>查找文本</translation>
    </message>
    <message>
        <source>campo</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>capital</source>
        <translation>本金</translation>
    </message>
    <message>
        <source>caracteres</source>
        <translation>字符集</translation>
    </message>
    <message>
        <source>carácter</source>
        <translation>字符</translation>
    </message>
    <message>
        <source>caso</source>
        <translation>情况</translation>
    </message>
    <message>
        <source>color</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>comienzo</source>
        <translation>前缀</translation>
    </message>
    <message>
        <source>condición</source>
        <translation>条件</translation>
    </message>
    <message>
        <source>coste</source>
        <translation>成本</translation>
    </message>
    <message>
        <source>código</source>
        <translation>代码</translation>
    </message>
    <message>
        <source>decimales</source>
        <translation>小数位数</translation>
    </message>
    <message>
        <source>desde</source>
        <translation>起始</translation>
    </message>
    <message>
        <source>después</source>
        <translation>新值</translation>
    </message>
    <message>
        <source>directorio</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>dividendo</source>
        <translation>被除数</translation>
    </message>
    <message>
        <source>divisor</source>
        <translation>除数</translation>
    </message>
    <message>
        <source>día</source>
        <translation>日</translation>
    </message>
    <message>
        <source>días</source>
        <translation>天数</translation>
    </message>
    <message>
        <source>exponente</source>
        <translation>指数</translation>
    </message>
    <message>
        <source>fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>final</source>
        <translation>后缀</translation>
    </message>
    <message>
        <source>flujo</source>
        <translation>现金流</translation>
    </message>
    <message>
        <source>formato</source>
        <translation>格式</translation>
    </message>
    <message>
        <source>grados</source>
        <translation>角度</translation>
    </message>
    <message>
        <source>hasta</source>
        <translation>结束</translation>
    </message>
    <message>
        <source>hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>html</source>
        <translation>html</translation>
    </message>
    <message>
        <source>idioma</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>juego</source>
        <translation>字符集</translation>
    </message>
    <message>
        <source>longitud</source>
        <translation>长度</translation>
    </message>
    <message>
        <source>mes</source>
        <translation>月</translation>
    </message>
    <message>
        <source>meses</source>
        <translation>月数</translation>
    </message>
    <message>
        <source>minuto</source>
        <translation>分</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟数</translation>
    </message>
    <message>
        <source>máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>mínimo</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>múltiplo</source>
        <translation>倍数</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>nuevo</source>
        <translation>新文本</translation>
    </message>
    <message>
        <source>número</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>parte</source>
        <translation>部分</translation>
    </message>
    <message>
        <source>patrón</source>
        <translation>模式</translation>
    </message>
    <message>
        <source>país</source>
        <translation>国家</translation>
    </message>
    <message>
        <source>periodos</source>
        <translation>期数</translation>
    </message>
    <message>
        <source>porcentaje</source>
        <translation>百分比</translation>
    </message>
    <message>
        <source>posición</source>
        <translation>位置</translation>
    </message>
    <message>
        <source>radianes</source>
        <translation>弧度</translation>
    </message>
    <message>
        <source>relleno</source>
        <translation>填充字符</translation>
    </message>
    <message>
        <source>residual</source>
        <translation>残值</translation>
    </message>
    <message>
        <source>resultado</source>
        <translation>结果</translation>
    </message>
    <message>
        <source>rojo</source>
        <translation>红</translation>
    </message>
    <message>
        <source>segundo</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>秒数</translation>
    </message>
    <message>
        <source>senda</source>
        <translation>路径</translation>
    </message>
    <message>
        <source>separador</source>
        <translation>分隔符</translation>
    </message>
    <message>
        <source>texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>tiempo</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>total</source>
        <translation>总数</translation>
    </message>
    <message>
        <source>valor</source>
        <translation>值</translation>
    </message>
    <message>
        <source>variable</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>veces</source>
        <translation>次数</translation>
    </message>
    <message>
        <source>verde</source>
        <translation>绿</translation>
    </message>
    <message>
        <source>x</source>
        <translation>x</translation>
    </message>
    <message>
        <source>y</source>
        <translation>y</translation>
    </message>
    <message>
        <source>servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>usuario</source>
        <translation>用户</translation>
    </message>
    <message>
        <source>contraseña</source>
        <translation>密码</translation>
    </message>
</context>
</TS>
